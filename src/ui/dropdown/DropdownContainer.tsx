import { useMemo, useState } from 'react'

import { shownText } from '../text/keyOrText'
import { useStepShield } from '../touch/useStepShield'
import { Dropdown } from './Dropdown'
import type { DropdownLook } from './Dropdown'
import { findItems, noSearchDropdownItemsAmount } from './items'
import type { DropdownId, DropdownItem } from './items'

export type DropdownProps<Id extends DropdownId> = DropdownLook & {
  dropdownValues: readonly DropdownItem<Id>[]
  multiSelect?: boolean
  selectedValue?: Id | '' | null
  /** With `multiSelect`: the choices in the order in which they were made. */
  selectedValues?: readonly Id[] | '' | null
  /** Receives each picked id; with `multiSelect` also each one taken back. */
  onChange?: (id: Id) => void
  /** The list was unfolded. */
  onFocus?: () => void
  /** The list was folded otherwise than by a pick. */
  onBlur?: () => void
  /** Offers the search for short lists too, and searches the titles as they are translated. */
  isAllowSearch?: boolean
}

const listOf = <Id,>(id: Id | '' | null | undefined): Id[] =>
  id === undefined || id === null || id === '' ? [] : [id]

/** A choice from a list that unfolds in place. Its caller keeps what is chosen. */
export function DropdownContainer<Id extends DropdownId>({
  dropdownValues,
  multiSelect = false,
  selectedValue,
  selectedValues,
  onChange,
  onFocus,
  onBlur,
  isAllowSearch = false,
  ...look
}: DropdownProps<Id>) {
  const [isExpanded, setIsExpanded] = useState(false)
  useStepShield(isExpanded)
  const [query, setQuery] = useState('')
  const foundItems = useMemo(
    () => findItems(dropdownValues, query, isAllowSearch ? shownText : undefined),
    [dropdownValues, query, isAllowSearch],
  )
  const hasSearch = isAllowSearch || dropdownValues.length > noSearchDropdownItemsAmount

  const toggle = () => {
    if (isExpanded) onBlur?.()
    else onFocus?.()
    setIsExpanded(!isExpanded)
  }
  const pick = (id: Id) => {
    onChange?.(id)
    if (multiSelect) return
    setIsExpanded(false)
    setQuery('')
  }

  return (
    <Dropdown
      {...look}
      items={dropdownValues}
      foundItems={foundItems}
      multiSelect={multiSelect}
      selectedIds={multiSelect ? selectedValues || [] : listOf(selectedValue)}
      isExpanded={isExpanded}
      onToggle={toggle}
      onPick={pick}
      query={hasSearch ? query : undefined}
      onSearch={setQuery}
    />
  )
}
