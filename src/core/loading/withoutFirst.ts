/** The list without the first entry that meets the condition; the same list if none does. */
export function withoutFirst<Entry>(list: Entry[], isMeant: (entry: Entry) => boolean) {
  const place = list.findIndex(isMeant)
  return place < 0 ? list : list.filter((_, index) => index !== place)
}
