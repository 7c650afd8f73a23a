/** A text that nobody can guess. */
export const randomText = () => globalThis.expo.uuidv4()
