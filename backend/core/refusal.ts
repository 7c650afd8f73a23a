/** An answer other than a 2xx. */
export class Refusal extends Error {
  constructor(
    readonly statusCode: number,
    readonly body: object,
  ) {
    super(`Refused with ${statusCode}`)
  }
}
