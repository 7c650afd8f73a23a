import { useFormContext } from 'react-hook-form'

import { FormDatePicker } from '@/ui/datePicker/FormDatePicker'
import { moveStart, moveToDay } from '../appointmentTimes'
import type { AppointmentTimes } from '../appointmentTimes'
import type { AppointmentFormValues } from '../formValues'

const texts = 'app.mycare.addAppointment'

/** The day and the time at which the appointment starts; its end follows them. */
export function AppointmentStartFields() {
  const { getValues, setValue } = useFormContext<AppointmentFormValues>()
  const setTimes = ({ startTime, endTime }: AppointmentTimes) => {
    setValue('startTime', startTime)
    setValue('endTime', endTime)
  }

  return (
    <>
      <FormDatePicker
        name="date"
        testID="AppointmentDate"
        fieldName={`${texts}.date.name`}
        placeholder={`${texts}.date.placeholder`}
        onChangeEffect={(day) => setTimes(moveToDay(getValues(), day))}
        validateOnTouchImmediately
      />
      <FormDatePicker
        name="startTime"
        testID="AppointmentStartTime"
        mode="time"
        fieldName={`${texts}.startTime.name`}
        placeholder={`${texts}.startTime.placeholder`}
        onChangeEffect={(start) => setTimes(moveStart(getValues(), start))}
        validateOnTouchImmediately
      />
    </>
  )
}
