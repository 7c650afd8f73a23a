/** The exercises. `value` is how long one runs, in milliseconds; its label rounds that. */
export const breathingCards = [
  {
    id: 'anxietyBreathing',
    label: 'app.dashboard.breathing.quick.label',
    description: 'app.dashboard.breathing.quick.description',
    value: 36_000,
  },
  {
    id: 'sleepWellBreathing',
    label: 'app.dashboard.breathing.medium.label',
    description: 'app.dashboard.breathing.medium.description',
    value: 56_000,
  },
  {
    id: 'relaxationBreathing',
    label: 'app.dashboard.breathing.long.label',
    description: 'app.dashboard.breathing.long.description',
    value: 179_000,
  },
] as const

export type BreathingCard = (typeof breathingCards)[number]
export type ExerciseId = BreathingCard['id']
