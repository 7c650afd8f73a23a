/** An answer other than a 2xx. */
export class Refusal extends Error {
  constructor(
    readonly statusCode: number,
    readonly body: object,
  ) {
    super(`Refused with ${statusCode}`)
  }
}

/**
 * Tests for truthiness, so 0 and an empty string are refused as well. After the call TypeScript
 * treats the condition as true.
 */
export function demand(condition: unknown, what: string): asserts condition {
  if (!condition) throw new Refusal(422, { msg: `The request needs ${what}` })
}

/**
 * Returns the thing without `undefined` in its type, so a lookup can be wrapped where it stands.
 */
export function found<Thing>(thing: Thing | undefined, kind: string) {
  if (!thing) throw new Refusal(404, { msg: `There is no such ${kind}` })
  return thing
}
