import { useFormField } from '../form/useFormField'
import { CheckBox } from './CheckBox'
import type { NamedBox } from './CheckBox'

/** The name of a field that is true or false in the form around the box. */
type Props = NamedBox & { name: string; testID?: string }

/** A check box of the form around it; once pressed, it is outlined while its value is not allowed. */
export function FormCheckBox({ name, ...boxProps }: Props) {
  const { value, error, touch, change } = useFormField<boolean>(name)
  const press = () => {
    touch()
    change(!value)
  }
  return <CheckBox {...boxProps} error={error} isActive={value} onPress={press} />
}
