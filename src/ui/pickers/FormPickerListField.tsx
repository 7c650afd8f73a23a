import { toggled } from '../form/toggled'
import { useFormField } from '../form/useFormField'
import type { FormFieldFollower } from '../form/useFormField'
import { PickerListField } from './PickerListField'
import type { PickerListFieldProps } from './PickerListField'
import type { Identity } from './options'

type Choice = Identity | readonly Identity[]

type Props = Omit<PickerListFieldProps, 'selectedItemsIds' | 'onSelectItem' | 'error' | 'onBlur'> &
  FormFieldFollower<Choice> & {
    /** The field's name in the form around it. */
    name: string
    /** Shown while the form has no value. */
    selectedItemsIds?: readonly Identity[]
    /** A choice that the screen keeps itself: shown and changed in place of the form's value. */
    processedValueFromProps?: readonly Identity[]
    setProcessedValueFromProps?: (choice: Choice) => void
  }

const toList = (choice: Choice | null = null) => {
  if (typeof choice === 'object') return choice ?? []
  return choice ? [choice] : []
}

/** A picker list of the form around it, whose value is the chosen identity, or a list of them. */
export function FormPickerListField({
  name,
  selectedItemsIds,
  processedValueFromProps,
  setProcessedValueFromProps,
  validateOnTouchImmediately,
  onBlurEffect,
  onChangeEffect,
  ...fieldProps
}: Props) {
  const { value, error, touch, change } = useFormField<Choice>(name, {
    validateOnTouchImmediately,
    onBlurEffect,
    onChangeEffect,
  })
  const chosen = processedValueFromProps ?? toList(value ?? selectedItemsIds)

  const pick = (id: Identity) => {
    const choice = fieldProps.multiselect ? toggled(chosen, id) : id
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
