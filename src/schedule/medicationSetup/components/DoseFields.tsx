import { Keyboard } from 'react-native'

import type { CustomTextInputProps } from '@/ui/inputs/textInputProps'
import { FormPickerWheel } from '@/ui/pickers/FormPickerWheel'
import type { PickerWheelFieldProps } from '@/ui/pickers/PickerWheelField'
import { rem } from '@/ui/theme/units'
import { unitOptions } from '../choices'
import { FieldRow } from './FieldRow'
import { NumberField } from './NumberField'

type Props = {
  dose: Pick<CustomTextInputProps, 'inputName' | 'inputNameOptions' | 'placeholder'>
  unit: Pick<PickerWheelFieldProps, 'fieldName' | 'placeholder' | 'title' | 'testID'>
}

/** The dose and its unit in one row, under the words that each form has for them. */
export const DoseFields = ({ dose, unit }: Props) => (
  <FieldRow
    left={<NumberField name="dosage" testID="DosageNumberInput" {...dose} />}
    right={
      <FormPickerWheel name="dosageUnit" data={unitOptions} onFocus={Keyboard.dismiss} {...unit} />
    }
    rightWidth={rem(140)}
  />
)
