import type { ComponentType } from 'react'

import { contains } from '@/core/searching/contains'
import { shownText } from '../text/keyOrText'

export type Identity = string | number

export type PickerOption = {
  id?: Identity
  /** Stands in for an id that is empty. */
  key?: string
  /** The title: a translation key, or a finished text such as the backend's. */
  value: string | number
  /** What a search finds it by besides. */
  otherNames?: string
  icon?: ComponentType<{ width: number; height: number }>
}

export const identityOf = ({ id, key }: PickerOption) => id || key

const isNamed = ({ id, key }: PickerOption, identity: Identity) =>
  id === identity || key === identity

export const isSelected = (option: PickerOption, selectedItemsIds: readonly Identity[]) =>
  selectedItemsIds.some((identity) => isNamed(option, identity))

/** The title of a chosen option, or nothing when no option has that identity. */
export function findTitle(options: readonly PickerOption[], identity: Identity | undefined) {
  if (identity === undefined) return undefined
  const option = options.find((candidate) => isNamed(candidate, identity))
  return option && shownText(option.value)
}

/** The options whose title, as it is stored, or other names hold the searched text. */
export const searchOptions = (options: readonly PickerOption[], text: string) =>
  options.filter(({ value, otherNames }) => contains([value, otherNames].join(' '), text))
