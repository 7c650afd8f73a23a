import { useFormContext, useWatch } from 'react-hook-form'
import { Keyboard } from 'react-native'

import { formatToAlphanumericWithSymbols } from '@/ui/inputs/formatters'
import { FormTextInput } from '@/ui/inputs/FormTextInput'
import { FormPickerListField } from '@/ui/pickers/FormPickerListField'
import {
  appointmentTypes,
  appointmentTypesNames,
  getAppointmentTitle,
} from '../../carePlan/appointmentTypes'
import type { AppointmentFormValues } from '../formValues'

const texts = 'app.mycare.addAppointment.type'
const NAME_MAX_LENGTH = 30

const options = appointmentTypes.map(({ id, title }) => ({ id, value: title }))

/** The type, and the user's own name for one that the list lacks. */
export function AppointmentTypeFields({ isFixed }: { isFixed: boolean }) {
  const { control, setValue } = useFormContext<AppointmentFormValues>()
  const type = useWatch({ control, name: 'appointmentType' })

  return (
    <>
      <FormPickerListField
        name="appointmentType"
        testID="AppointmentType"
        // A stored type need not be one that is still offered.
        data={isFixed ? [{ id: type, value: getAppointmentTitle(type) }] : options}
        disabled={isFixed}
        fieldName={`${texts}.name`}
        placeholder={`${texts}.placeholder`}
        title={`${texts}.title`}
        onChangeEffect={() => setValue('appointmentQuestions', [])}
        onFocus={Keyboard.dismiss}
      />
      {type === appointmentTypesNames.OTHER && (
        <FormTextInput
          name="appointmentTypeCustom"
          testID="AppointmentNotesOther"
          autoCapitalize="sentences"
          inputName={`${texts}.other.name`}
          placeholder={`${texts}.other.placeholder`}
          maxLength={NAME_MAX_LENGTH}
          transform={formatToAlphanumericWithSymbols}
          validateOnTouchImmediately
        />
      )}
    </>
  )
}
