type Typed = string | number | null | undefined

export const isGiven = <Text extends string | number>(typed?: Text | null): typed is Text =>
  (typed ?? '') !== ''

export const asTyped = (value: Typed) => String(value ?? '')

export const isDigitsOnly = (typed: Typed) => /^\d+$/.test(String(typed))

/** The number that a text is as a whole, or NaN. */
export function readCount(typed: Typed) {
  const text = String(typed).trim()
  return /^[+-]?(\d+\.?\d*|\.\d+)$/.test(text) ? Number(text) : NaN
}

/** "1,000" is one for some and a thousand for others. */
const isAmbiguous = (typed: string) => /[1-9]\d*,\d{3}(?!\d)/.test(typed)

/**
 * The dose that a text begins with, as the shortest plain decimal: "1,50 mg" gives "1.5". It is cut
 * from the digits, since a number would write a tiny dose as "1e-7". A text without a dose gives
 * "0", and so does one with more digits behind it: "1/2" is not 1, nor is "1.000,5".
 */
export function readDose(typed: string) {
  if (isAmbiguous(typed)) return '0'
  const [, whole = '', fraction = ''] = /^\s*\+?(\d*)(?:[.,](\d*))?(?!.*\d)/.exec(typed) ?? []
  const parts = [whole.replace(/^0+/, '') || '0', fraction.replace(/0+$/, '')]
  return parts.filter(Boolean).join('.')
}
