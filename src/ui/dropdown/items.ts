import { contains } from '@/core/searching/contains'

export type DropdownId = string | number

/** A plain text is its own id and title. A title may be a translation key. */
export type DropdownItem<Id extends DropdownId = DropdownId> =
  Id | { id: Id; title: string | number }

/** A dropdown of more items offers a search. */
export const noSearchDropdownItemsAmount = 7

export const idOf = <Id extends DropdownId>(item: DropdownItem<Id>) =>
  typeof item === 'object' ? item.id : item

export const titleOf = (item: DropdownItem) => (typeof item === 'object' ? item.title : item)

/** The title of the item with that id, or an empty text. */
export function getSelectedValueTitle(items: readonly DropdownItem[] = [], id: DropdownId) {
  const selected = items.find((item) => idOf(item) === id)
  return selected === undefined ? '' : titleOf(selected)
}

/** The items whose title contains the searched text; `readTitle` may translate it first. */
export const findItems = <Item extends DropdownItem>(
  items: readonly Item[],
  query: string,
  readTitle: (title: string | number) => string = String,
) => items.filter((item) => contains(readTitle(titleOf(item)), query))
