import type { Figure } from '../log/types'

/** Save can be pressed while the field still waits for the decimal of "38.". */
export const withoutOpenDecimal = (value: Figure) =>
  typeof value === 'string' ? value.replace(/\.$/, '') : value
