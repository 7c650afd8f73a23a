/** Whether a value is written as a whole number, without a minus, blanks or leading zeros. */
export const isNormalInteger = (value: unknown) => /^\+?(0|[1-9]\d*)$/.test(String(value))
