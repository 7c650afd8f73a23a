import { useController } from 'react-hook-form'

import { PickerListField } from './PickerListField'
import type { PickerListFieldProps } from './PickerListField'
import type { Identity } from './options'

type Choice = Identity | Identity[]

type Props = Omit<
  PickerListFieldProps,
  'selectedItemsIds' | 'onSelectItem' | 'error' | 'onBlur'
> & {
  /** The field's name in the form around it. */
  name: string
  /** Shown while the form has no value. */
  selectedItemsIds?: readonly Identity[]
  /** A choice that the screen keeps itself: shown and changed in place of the form's value. */
  processedValueFromProps?: readonly Identity[]
  setProcessedValueFromProps?: (choice: Choice) => void
  /** Shows the error from the first pick on, not only after the list was closed. */
  validateOnTouchImmediately?: boolean
  onBlurEffect?: () => void
  /** Told of each new choice while the form still holds the former one. */
  onChangeEffect?: (choice: Choice) => void
}

const toList = (choice: Choice | readonly Identity[] | null | undefined): readonly Identity[] => {
  if (typeof choice === 'object') return choice ?? []
  return choice ? [choice] : []
}

const toggle = (ids: readonly Identity[], id: Identity) =>
  ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id]

/** A picker list of the form around it, whose value is the chosen identity, or a list of them. */
export function FormPickerListField({
  name,
  selectedItemsIds,
  processedValueFromProps,
  setProcessedValueFromProps,
  validateOnTouchImmediately = false,
  onBlurEffect,
  onChangeEffect,
  ...fieldProps
}: Props) {
  const { field, fieldState } = useController({ name })
  const chosen = processedValueFromProps ?? toList(field.value ?? selectedItemsIds)

  const touch = () => {
    field.onBlur()
    onBlurEffect?.()
  }
  const pick = (id: Identity) => {
    if (validateOnTouchImmediately && !fieldState.isTouched) touch()
    const choice = fieldProps.multiselect ? toggle(chosen, id) : id
    setProcessedValueFromProps?.(choice)
    onChangeEffect?.(choice)
    field.onChange(choice)
  }
  return (
    <PickerListField
      {...fieldProps}
      error={fieldState.isTouched ? fieldState.error?.message : undefined}
      onBlur={touch}
      onSelectItem={pick}
      selectedItemsIds={chosen}
    />
  )
}
