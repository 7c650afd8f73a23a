import isAlike from 'fast-deep-equal'

import { addDays, formatCalendarDate, formatTime } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { daysBetween } from '@/core/time/days'
import { clockTimeIn, momentIn } from '@/core/time/zones'
import type { MedicationData, MedicationFormValues } from '../../carePlan/types'
import { asTyped, readDose } from '../typedNumbers'
import type { EditedValues, Timetable } from '../types'

/**
 * Times and days that the user has left alone go back as they were stored, in their own zone: seen
 * from another zone, a medication's doses can lie on different weekdays, which no form can show.
 */
function timetableToSave({ timetable: { stored, shown }, ...values }: EditedValues) {
  const isLeftAlone =
    stored.times.length > 0 &&
    isAlike([values.times, values.chosenDays], [shown.times, shown.chosenDays])
  if (!isLeftAlone) return { ...values, timezone: shown.timezone }

  const daysBack = daysBetween(shown.startDate, stored.startDate)
  return {
    ...values,
    ...stored,
    startDate: addDays(values.startDate, daysBack),
    endDate: values.endDate && addDays(values.endDate, daysBack),
  }
}

/** What is sent when the form is saved. */
export const editedData = (
  values: EditedValues,
  medication: MedicationFormValues,
): MedicationData => ({
  ...timetableToSave(values),
  name: medication.name,
  externalId: medication.externalId,
  snomedId: medication.externalId,
  howToTake: values.howToTake || 'NOT_APPLICABLE',
  dosage: values.dosage === asTyped(medication.dosage) ? values.dosage : readDose(values.dosage),
})

/** The day on which the phone shows the last dose of one of the medication's own days. */
function dayOfLastDose({ times, timezone }: Timetable, day: CalendarDate) {
  const last = times.at(-1)
  if (!last || !clockTimeIn(timezone, new Date())) return day
  return formatCalendarDate(momentIn(timezone, `${day}T${formatTime(last)}`))
}

/** When a medication ends that is being stopped: as the phone shows it, and in its own zone. */
export type LastDay = { shown: CalendarDate; stored: CalendarDate }

/**
 * No dose is due after the day that is shown. Stopping neither prolongs a medication, beyond today
 * least of all, nor ends it before it began.
 */
export function lastDayOf(
  { endDate }: MedicationFormValues,
  { timetable }: EditedValues,
  [selectedDay, today]: [CalendarDate, CalendarDate],
): LastDay {
  const wanted = selectedDay < today ? selectedDay : today
  const daysLater = daysBetween(wanted, dayOfLastDose(timetable.stored, wanted))
  const ends = [addDays(wanted, -daysLater), ...(endDate ? [formatCalendarDate(endDate)] : [])]
  const [earliest] = ends.sort()
  const start = formatCalendarDate(timetable.stored.startDate)
  const stored = earliest < start ? start : earliest
  return { stored, shown: dayOfLastDose(timetable.stored, stored) }
}

/** What is sent when a medication is stopped: itself as it was saved, with a last day. */
export const completedData = (
  initialValues: EditedValues,
  medication: MedicationFormValues,
  { stored }: LastDay,
): MedicationData => ({
  ...editedData(initialValues, medication),
  endDate: stored,
  completeMedication: true,
})
