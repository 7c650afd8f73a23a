export type Interval = { lengthInDays?: number; lengthInMonths?: number }

const intervals = [
  ['EVERY_2_DAYS', { lengthInDays: 2 }],
  ['EVERY_3_DAYS', { lengthInDays: 3 }],
  ['EVERY_WEEK', { lengthInDays: 7 }],
  ['EVERY_2_WEEKS', { lengthInDays: 14 }],
  ['EVERY_3_WEEKS', { lengthInDays: 21 }],
  ['EVERY_4_WEEKS', { lengthInDays: 28 }],
  ['EVERY_8_WEEKS', { lengthInDays: 56 }],
  ['EVERY_12_WEEKS', { lengthInDays: 84 }],
  ['EVERY_MONTH', { lengthInMonths: 1 }],
  ['EVERY_2_MONTHS', { lengthInMonths: 2 }],
  ['EVERY_3_MONTHS', { lengthInMonths: 3 }],
] as const

export type HowOftenId = (typeof intervals)[number][0]

const choiceOf = (id: HowOftenId, length: Interval) => ({
  id,
  title: `app.mycare.medications.frequencies.howOften.${id}` as const,
  ...length,
})

export const howOften = intervals.map(([id, length]) => choiceOf(id, length))
