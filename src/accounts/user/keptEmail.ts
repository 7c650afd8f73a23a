export const isSameAddress = (one: string, other: string) =>
  one.toLowerCase() === other.toLowerCase()

/**
 * The text under which an account's tokens are kept. They are found by the exact text, so an
 * answer that spells the address in other letter cases does not change it.
 */
export const keptEmail = (kept: string, answered?: string) =>
  !answered || isSameAddress(kept, answered) ? kept : answered
