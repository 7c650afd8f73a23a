import type { Range } from './types'

/** The lowest and the highest of at least one value. */
export const extentOf = (values: readonly number[]): Range => [
  values.reduce((lowest, value) => Math.min(lowest, value)),
  values.reduce((highest, value) => Math.max(highest, value)),
]

/** From `start` in equal steps while below `end`; each is worked out anew, so no error adds up. */
export const stepsBelow = (start: number, end: number, step: number) =>
  Array.from(
    { length: Math.ceil(Number(((end - start) / step).toFixed(6))) },
    (_, index) => start + index * step,
  )
