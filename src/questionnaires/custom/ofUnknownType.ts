/** Ends a `switch` over question types. It compiles only if each type that we know has a case. */
export const ofUnknownType = <Fallback>(_type: never, fallback: Fallback) => fallback
