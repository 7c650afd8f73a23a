import type { Figure } from '../../log/types'

/** The feelings on waking, the worst first; a chosen one takes the colour of its grade. */
export const MOODS = [
  { value: 0, grade: 4, face: 5 },
  { value: 0.25, grade: 3, face: 4 },
  { value: 0.5, grade: 2, face: 3 },
  { value: 0.75, grade: 1, face: 2 },
  { value: 1, grade: 0, face: 1 },
] as const

/** Nothing for a night without a feeling, which is not the worst one. */
export const findMood = (wakeupFeeling?: Figure | null) =>
  MOODS.find(({ value }) => value === Number.parseFloat(String(wakeupFeeling)))
