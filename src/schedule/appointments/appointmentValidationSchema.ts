import { array, object, string } from 'yup'

import { I18n } from '@/i18n/I18n'
import { NOTES_MAX_LENGTH } from '../limits'

const errors = 'app.mycare.addAppointment.errors'

const optionalText = string().defined()

export const appointmentValidationSchema = object({
  appointmentType: string().required(`${errors}.appointmentTypeRequired`),
  appointmentTypeCustom: optionalText,
  date: string().required(`${errors}.dateRequired`),
  startTime: string().required(`${errors}.startTimeRequired`),
  endTime: string().required(`${errors}.endTimeRequired`),
  appointmentQuestions: array(string().required()).defined(),
  contact: optionalText,
  location: optionalText,
  notes: optionalText.max(NOTES_MAX_LENGTH, () =>
    I18n.t(`${errors}.noteLength`, { maxLength: NOTES_MAX_LENGTH }),
  ),
})
