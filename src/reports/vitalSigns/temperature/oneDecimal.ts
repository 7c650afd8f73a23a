/** Halves go up: `toFixed` alone writes 36.55, which is 36.5499… in binary, as 36.5. */
export const withOneDecimal = (value: number) =>
  (Math.round(Number((value * 10).toFixed(6))) / 10).toFixed(1)
