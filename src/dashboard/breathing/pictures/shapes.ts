// All are drawn around the origin of a square that reaches 50 to each side.
export const PETAL = 'M0 0C-22-14-16-36 0-49C16-36 22-14 0 0Z'
export const CRESCENT = 'M4-48A48 48 0 1 0 47 11A38 38 0 0 1 4-48Z'
export const SPARKLE = 'M0-6Q1-1 6 0Q1 1 0 6Q-1 1-6 0Q-1-1 0-6Z'

/** The angles of so many things around a circle. */
export const turns = (count: number) =>
  Array.from({ length: count }, (_, index) => (index * 360) / count)
