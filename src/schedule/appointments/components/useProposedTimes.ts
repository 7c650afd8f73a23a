import { useLayoutEffect } from 'react'
import type { UseFormReturn } from 'react-hook-form'

import { formatCalendarDate, isPrevDate } from '@/core/time/dates'
import { useCurrentMinute } from '@/core/time/useCurrentMinute'
import { useChosenDay } from '../../calendar/useChosenDay'
import { proposedAppointment } from '../../carePlan/proposedAppointment'
import { moveToDay } from '../appointmentTimes'
import type { AppointmentFormValues } from '../formValues'

/**
 * Proposes a day and times for a new appointment. Until its date is picked, it moves on to each new
 * day, with the times that were picked. Once it was sent it stays as it is: another try must not make a
 * second one.
 */
export function useProposedTimes(
  { formState, getFieldState, getValues, setValues }: UseFormReturn<AppointmentFormValues>,
  isNew: boolean,
) {
  const [chosenDay] = useChosenDay()
  const now = useCurrentMinute()
  const follows = isNew && !formState.isSubmitted

  useLayoutEffect(() => {
    const isPicked = (field: 'date' | 'startTime' | 'endTime') => getFieldState(field).isTouched
    if (!follows || isPicked('date')) return
    const day = chosenDay ?? formatCalendarDate(now)
    const values = getValues()
    if (!isPrevDate(values.date, day)) return
    const hasOwnTimes = isPicked('startTime') || isPicked('endTime')
    const times = hasOwnTimes
      ? { date: day, ...moveToDay(values, day) }
      : proposedAppointment(day, now)
    setValues({ ...values, ...times })
  }, [chosenDay, follows, getFieldState, getValues, now, setValues])
}
