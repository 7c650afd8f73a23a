/**
 * Draws a number from 0 to 9999 as four digits, so 42 becomes "0042".
 */
export const newCode = () => String(Math.floor(Math.random() * 10_000)).padStart(4, '0')
