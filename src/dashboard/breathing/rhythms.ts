import type { ExerciseId } from './breathingCards'

export type Phase = { cue: 'breatheIn' | 'hold' | 'breatheOut'; duration: number }

/** One breath of each exercise. A breath out that is longer than the breath in calms. */
export const rhythms: Record<ExerciseId, Phase[]> = {
  anxietyBreathing: [
    { cue: 'breatheIn', duration: 4000 },
    { cue: 'hold', duration: 2000 },
    { cue: 'breatheOut', duration: 6000 },
  ],
  sleepWellBreathing: [
    { cue: 'breatheIn', duration: 4000 },
    { cue: 'hold', duration: 7000 },
    { cue: 'breatheOut', duration: 8000 },
  ],
  relaxationBreathing: [
    { cue: 'breatheIn', duration: 4983 },
    { cue: 'breatheOut', duration: 4984 },
  ],
}

/** Where a rhythm stands so long after its start, and how much is left of that phase. */
export function breathAt(rhythm: Phase[], elapsed: number): { phase: Phase; left: number } {
  const breath = rhythm.reduce((sum, { duration }) => sum + duration, 0)
  const [phase, ...later] = rhythm
  const left = phase.duration - (elapsed % breath)
  return left > 0 ? { phase, left } : breathAt(later, -left)
}
