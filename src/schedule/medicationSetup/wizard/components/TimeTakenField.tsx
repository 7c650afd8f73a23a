import { useState } from 'react'

import { isDateCurrent } from '@/core/time/dates'
import { hasPassed } from '@/core/time/instants'
import { DatePicker } from '@/ui/datePicker/DatePicker'
import { useFormField } from '@/ui/form/useFormField'
import type { AsRequiredValues } from '../../types'

const TEXTS = 'app.mycare.addAsRequiredMedication.time'

/** When a dose was taken, which is never later than now. */
export function TimeTakenField() {
  const { value, change } = useFormField<AsRequiredValues['time']>('time')
  const [openedAt, setOpenedAt] = useState(() => new Date())
  // Android's dialog knows no limit.
  const pick = (time: string) =>
    change(hasPassed(time, new Date()) ? time : new Date().toISOString())

  return (
    <DatePicker
      mode="time"
      value={value}
      onChange={pick}
      onOpen={() => setOpenedAt(new Date())}
      maximumDate={isDateCurrent(value, openedAt) ? openedAt : undefined}
      fieldName={`${TEXTS}.name`}
      placeholder={`${TEXTS}.placeholder`}
      testID="TimeTaken"
    />
  )
}
