/** The list less the first entry of which the condition holds; the same list where there is none. */
export function withoutFirst<Entry>(list: Entry[], isMeant: (entry: Entry) => boolean) {
  const place = list.findIndex(isMeant)
  return place < 0 ? list : list.filter((_, index) => index !== place)
}
