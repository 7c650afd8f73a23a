import { toggled } from '../form/toggled'
import { useFormField } from '../form/useFormField'
import type { FormFieldFollower } from '../form/useFormField'
import type { Identity } from './options'
import { PickerListField } from './PickerListField'
import type { PickerListFieldProps } from './PickerListField'

/** The chosen identity, or with `multiselect` a list of them. */
type Choice<Several> = Several extends true ? readonly Identity[] : Identity

type Props<Several extends boolean> = Omit<
  PickerListFieldProps,
  'selectedItemsIds' | 'onSelectItem' | 'error' | 'onBlur'
> &
  FormFieldFollower<Choice<Several>> & {
    /** The field's name in the form around it. */
    name: string
    multiselect?: Several
    /** Shown while the form has no value. */
    selectedItemsIds?: readonly Identity[]
    /** A choice that the screen keeps itself: shown and changed in place of the form's value. */
    processedValueFromProps?: readonly Identity[]
    setProcessedValueFromProps?: (choice: Choice<Several>) => void
  }

const toList = (choice?: Identity | readonly Identity[] | null) => {
  if (typeof choice === 'object') return choice ?? []
  return choice ? [choice] : []
}

/** A picker list of the form around it, whose value is the choice. */
export function FormPickerListField<Several extends boolean = false>({
  name,
  selectedItemsIds,
  processedValueFromProps,
  setProcessedValueFromProps,
  validateOnTouchImmediately,
  onBlurEffect,
  onChangeEffect,
  ...fieldProps
}: Props<Several>) {
  const follower = { validateOnTouchImmediately, onBlurEffect, onChangeEffect }
  const { value, error, touch, change } = useFormField<Choice<Several>>(name, follower)
  const chosen = processedValueFromProps ?? toList(value ?? selectedItemsIds)

  const pick = (id: Identity) => {
    const choice = (fieldProps.multiselect ? toggled(chosen, id) : id) as Choice<Several>
    setProcessedValueFromProps?.(choice)
    change(choice)
  }
  return (
    <PickerListField
      {...fieldProps}
      error={error}
      onBlur={touch}
      onSelectItem={pick}
      selectedItemsIds={chosen}
    />
  )
}
