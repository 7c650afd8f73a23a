import { isDateCurrent } from '@/core/time/dates'
import { toInstant } from '@/core/time/instants'
import { DatePicker } from '@/ui/datePicker/DatePicker'
import { useFormField } from '@/ui/form/useFormField'
import { momentTakenAsNeeded } from '../../../logging/takenTime'
import { dayInWords } from '../../../logging/timeInWords'
import type { AsRequiredValues } from '../../types'

const TEXTS = 'app.mycare.addAsRequiredMedication.time'

type Props = {
  /** The day was chosen: a time that is picked stays on it. */
  keepsDay: boolean
}

/** When a dose was taken, which is never later than now. A day other than today is named. */
export function TimeTakenField({ keepsDay }: Props) {
  const { value, change } = useFormField<AsRequiredValues['time']>('time')
  const isOfToday = isDateCurrent(value)
  const pick = (clockTime: string) =>
    change(toInstant(momentTakenAsNeeded(clockTime, { keepsDay, now: Date.now() })))

  return (
    <DatePicker
      dateFormat={isOfToday ? undefined : `HH:mm [${dayInWords(value)}]`}
      fieldName={`${TEXTS}.name`}
      isOptional
      maximumDate={isOfToday ? new Date() : undefined}
      mode="time"
      onChange={pick}
      placeholder={`${TEXTS}.placeholder`}
      testID="TimeTaken"
      value={value}
    />
  )
}
