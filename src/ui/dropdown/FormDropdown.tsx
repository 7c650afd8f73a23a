import { toggled } from '../form/toggled'
import { useFormField } from '../form/useFormField'
import { DropdownContainer } from './DropdownContainer'
import type { DropdownProps } from './DropdownContainer'
import type { DropdownId } from './items'

type Choice<Id> = Id | Id[]

type Props<Id extends DropdownId> = Omit<
  DropdownProps<Id>,
  'selectedValue' | 'selectedValues' | 'error' | 'onBlur' | 'onChange'
> & {
  /** The field's name in the form around it. */
  name: string
  /** Shows the error from the first pick on, not only after the list was folded. */
  validateOnTouchImmediately?: boolean
  onChange?: (choice: Choice<Id>) => void
}

/** A dropdown of the form around it, whose field holds the chosen id, or a list of them. */
export function FormDropdown<Id extends DropdownId>({
  name,
  validateOnTouchImmediately,
  onChange,
  multiSelect,
  ...dropdownProps
}: Props<Id>) {
  const { value, error, touch, change } = useFormField<Choice<Id>>(name, {
    validateOnTouchImmediately,
    onChangeEffect: onChange,
  })
  const ids = Array.isArray(value) ? value : []

  return (
    <DropdownContainer
      {...dropdownProps}
      multiSelect={multiSelect}
      selectedValue={Array.isArray(value) ? undefined : value}
      selectedValues={ids}
      error={error}
      onBlur={touch}
      onChange={(id) => change(multiSelect ? toggled(ids, id) : id)}
    />
  )
}
