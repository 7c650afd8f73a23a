/** Phones enlarge the texts themselves, by the text size that the user has set. */
export const textScale = 1
