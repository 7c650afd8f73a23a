import isAlike from 'fast-deep-equal'

import { addDays, formatCalendarDate } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { daysBetween } from '@/core/time/days'
import type { MedicationData, MedicationFormValues } from '../../carePlan/types'
import { asTyped, readDose } from '../typedNumbers'
import type { EditedValues } from '../types'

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

/** Stopping neither prolongs a medication, beyond today least of all, nor ends it before it began. */
export function lastDayOf(
  { startDate, endDate }: EditedValues,
  selectedDay: CalendarDate,
  today: CalendarDate,
): CalendarDate {
  const start = formatCalendarDate(startDate)
  const ends = [selectedDay, today, ...(endDate ? [formatCalendarDate(endDate)] : [])]
  const [earliest] = ends.sort()
  return earliest < start ? start : earliest
}

/** What is sent when a medication is stopped: itself as it was saved, with a last day. */
export const completedData = (
  initialValues: EditedValues,
  medication: MedicationFormValues,
  lastDay: CalendarDate,
): MedicationData => ({
  ...editedData({ ...initialValues, endDate: lastDay }, medication),
  completeMedication: true,
})
