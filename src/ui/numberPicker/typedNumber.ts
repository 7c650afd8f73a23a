import { formatComa } from '../inputs/formatters'
import { unmask } from '../inputs/mask'

const DIGIT = /\d/
const SEPARATOR = /[.,]/

const TENS = [DIGIT, DIGIT, SEPARATOR, DIGIT]
const HUNDREDS = [DIGIT, DIGIT, DIGIT, SEPARATOR, DIGIT]

export const LONGEST_NUMBER = HUNDREDS.length

/** Stays a text where a number would swallow what was typed last, as in "0" or "12.". */
function parseDecimal(typed: string) {
  const text = formatComa(typed)
  return Number(text) && !text.endsWith('.') ? Number(text) : text
}

/** The value of a field that takes up to three digits, and one decimal after two or three. */
export function readTypedNumber(typed: string) {
  const text = typed.trim()
  return parseDecimal(unmask(text, SEPARATOR.test(text.charAt(2)) ? TENS : HUNDREDS))
}
