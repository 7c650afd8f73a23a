/** The dates of a browser follow its zone. */
export const goOnInPhonesZone = (goOn: () => void) => goOn()
