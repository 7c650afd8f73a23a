import type { Figure } from '../../log/types'

/** The feelings on waking, the worst first; each has the face and the colour of a grade. */
export const MOODS = [
  { value: 0, grade: 4 },
  { value: 0.25, grade: 3 },
  { value: 0.5, grade: 2 },
  { value: 0.75, grade: 1 },
  { value: 1, grade: 0 },
] as const

/** Nothing for a night without a feeling, which is not the worst one. */
export const findMood = (wakeupFeeling?: Figure | null) =>
  MOODS.find(({ value }) => value === Number.parseFloat(String(wakeupFeeling)))
