import { useWatch } from 'react-hook-form'

import { DatePicker } from '@/ui/datePicker/DatePicker'
import { useFormField } from '@/ui/form/useFormField'
import { pickedEnd } from '../appointmentTimes'
import type { AppointmentFormValues } from '../formValues'

/** It has no earliest time: one that lies before the start on the clock is past midnight. */
export function EndTimeField() {
  const startTime = useWatch<AppointmentFormValues, 'startTime'>({ name: 'startTime' })
  const field = useFormField<string>('endTime', { validateOnTouchImmediately: true })
  const times = { startTime, endTime: field.value }

  return (
    <DatePicker
      testID="AppointmentEndTime"
      mode="time"
      fieldName="app.mycare.addAppointment.endTime.name"
      placeholder="app.mycare.addAppointment.endTime.placeholder"
      error={field.error}
      onChange={(picked) => field.change(pickedEnd(times, picked))}
      value={field.value}
    />
  )
}
