import { useLayoutEffect } from 'react'
import type { UseFormReturn } from 'react-hook-form'

import { formatCalendarDate, isPrevDate } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { useCurrentMinute } from '@/core/time/useCurrentMinute'
import { useChosenDay } from '../../calendar/useChosenDay'
import { proposedAppointment } from '../../carePlan/proposedAppointment'
import { moveToDay } from '../appointmentTimes'
import type { AppointmentFormValues } from '../formValues'

const notBefore = (date: CalendarDate, values: AppointmentFormValues) =>
  isPrevDate(values.date, date) ? { date, ...moveToDay(values, date) } : values

/**
 * A new appointment follows the clock until its date is picked: first with the times that are proposed,
 * then with those that were picked, which move on to each new day. Once it was sent it stays as it is:
 * another try must not make a second one.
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
    const hasOwnTimes = isPicked('startTime') || isPicked('endTime')
    const times = hasOwnTimes ? notBefore(day, values) : proposedAppointment(day, now)
    setValues({ ...values, ...times })
  }, [chosenDay, follows, getFieldState, getValues, now, setValues])
}
