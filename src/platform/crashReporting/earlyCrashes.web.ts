/** A browser survives its errors, so there is time for the library to arrive. */
export function reportEarlyCrashes() {}
