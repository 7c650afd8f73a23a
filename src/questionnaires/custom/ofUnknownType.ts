/** For the type of a question that only a newer backend knows: one that the app knows won't compile. */
export const ofUnknownType = <Fallback>(_type: never, fallback: Fallback) => fallback
