/** The list of an answer; empty where the backend sent none, or something else. */
export const listIn = <Entry>(answer?: Entry[] | null) => (Array.isArray(answer) ? answer : [])
