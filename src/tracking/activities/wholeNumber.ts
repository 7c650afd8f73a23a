import type { Figure } from '../log/types'

const GROUPED_THOUSANDS = /^[1-9]\d{0,2}(,\d{3})+(\.\d*)?$/
const PLAIN_DECIMAL = /^\d*\.?\d*$/

/** The nearest whole number, as a text; none for what is no number, or one below zero. */
export function toWholeNumber(typed: Figure) {
  const text = String(typed).trim()
  const decimal = text.replaceAll(',', GROUPED_THOUSANDS.test(text) ? '' : '.')
  const whole = Math.round(Number(decimal))
  return PLAIN_DECIMAL.test(decimal) && Number.isSafeInteger(whole) ? String(whole) : undefined
}
