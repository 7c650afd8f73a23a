export const Compare = { LESS_THAN: -1, EQUAL: 0, BIGGER_THAN: 1 } as const

/** Only `Compare.BIGGER_THAN` moves an element. */
type Comparison<Element> = (first: Element, second: Element) => number

export function defaultCompare<Element>(first: Element, second: Element) {
  if (first === second) return Compare.EQUAL
  return first < second ? Compare.LESS_THAN : Compare.BIGGER_THAN
}

function swap(list: unknown[], first: number, second: number) {
  const held = list[first]
  list[first] = list[second]
  list[second] = held
}

/** Sorts a short list in place; equal elements may change their order. */
export function selectionSort<Element>(
  list: Element[],
  compare: Comparison<Element> = defaultCompare,
) {
  for (let place = 0; place < list.length - 1; place++) {
    let least = place
    for (let other = place + 1; other < list.length; other++) {
      if (compare(list[least], list[other]) === Compare.BIGGER_THAN) least = other
    }
    swap(list, place, least)
  }
  return list
}
