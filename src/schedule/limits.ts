export const MAX_TIMES_PER_DAY = 20
export const NOTES_MAX_LENGTH = 800
export const MEDICATION_NOTES_MAX_LENGTH = 300
/** How many coming cycles of an endless treatment are listed one by one. */
export const MAX_AMOUNT_OF_NON_GROUPED_INFINITE_ITEMS = 8
export const ADDITIONAL_DAYS_TO_FETCH_FROM_FUTURE = 7
export const ADDITIONAL_DAYS_TO_FETCH_FROM_PAST = 14
