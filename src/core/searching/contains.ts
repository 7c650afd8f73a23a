/** Searched in the text itself, not in its capitals: those can be longer, as "SS" is than "ß". */
export const placeOf = (sought: string, text: string) =>
  text.search(new RegExp(sought.replace(/[\\^$.*+?()[\]{}|]/g, '\\$&'), 'i'))

/** How every list of the app is searched: for a part of the text, in capitals or not. */
export const contains = (text: string | null | undefined, sought: string) =>
  placeOf(sought, text ?? '') >= 0
