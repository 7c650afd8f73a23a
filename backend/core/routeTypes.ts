/** A route that takes a body. */
export type Body<Fields> = { Body: Fields }
/** A route whose address names one thing by its id. */
export type OfOne = { Params: { id: string } }
/** A route of the control address that names an account. */
export type OfAccount = { Params: { email: string } }
