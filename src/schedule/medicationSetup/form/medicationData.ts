import isAlike from 'fast-deep-equal'

import { addDays, formatCalendarDate, formatTime, isDateCurrent, shifted } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { daysBetween } from '@/core/time/days'
import { elapsed } from '@/core/time/elapsed'
import { toWallTime } from '@/core/time/wallTime'
import type { WallTime } from '@/core/time/wallTime'
import { clockTimeIn, momentIn } from '@/core/time/zones'
import type { MedicationData, MedicationFormValues } from '../../carePlan/types'
import { weekdaysLater } from '../chosenDays'
import { asTyped, readDose } from '../typedNumbers'
import type { EditedValues, Timetable } from '../types'

/** What the user has left alone goes back as it was stored, and what was changed joins it in its zone. */
function inStoredZone({ timetable: { stored, shown }, ...values }: EditedValues) {
  const daysBack = daysBetween(shown.startDate, stored.startDate)
  const ahead = elapsed('millisecond', stored.times[0], shown.times[0])
  const moveBack = (time: WallTime) => toWallTime(shifted(time, -ahead, 'millisecond'))
  return {
    ...values,
    timezone: stored.timezone,
    times: values.times.map(moveBack),
    chosenDays:
      values.frequency === 'SPECIFIC_DAYS'
        ? weekdaysLater(values.chosenDays, daysBack)
        : values.chosenDays,
    startDate: addDays(values.startDate, daysBack),
    endDate: values.endDate && addDays(values.endDate, daysBack),
  }
}

/**
 * Changed times and days are saved in the zone in which the form shows them. If some doses lie on a
 * later day there than the others, no timetable of that zone can say so, and they stay in their own.
 */
function timetableToSave(edited: EditedValues) {
  const { timetable, ...values } = edited
  const { stored, shown } = timetable
  const isLeftAlone =
    stored.times.length > 0 &&
    isAlike([values.times, values.chosenDays], [shown.times, shown.chosenDays])
  const canMove = values.times.every((time) => isDateCurrent(time, shown.times[0]))
  return isLeftAlone || !canMove ? inStoredZone(edited) : { ...values, timezone: shown.timezone }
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
