import { useWatch } from 'react-hook-form'

import { FormPickerListField } from '@/ui/pickers/FormPickerListField'
import { askMyDoctorQuestions } from '../askMyDoctorQuestions'
import type { AppointmentFormValues } from '../formValues'

const texts = 'app.mycare.addAppointment.askDoctor'

/** The questions on offer for the chosen type, if it has any. */
export function DoctorQuestionsField() {
  const type = useWatch<AppointmentFormValues, 'appointmentType'>({ name: 'appointmentType' })
  const doctorQuestions = askMyDoctorQuestions[type]
  if (!doctorQuestions) return null

  return (
    <FormPickerListField
      name="appointmentQuestions"
      testID="AppointmentQuestions"
      data={doctorQuestions}
      multiselect
      fieldName={`${texts}.name`}
      placeholder={`${texts}.placeholder`}
      title={`${texts}.title`}
    />
  )
}
