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

/** What the clocks of the medication's own zone show at a time of the form. */
function inOwnZone({ stored, shown }: EditedValues['timetable'], time: WallTime) {
  const ahead = elapsed('millisecond', stored.times[0], shown.times[0])
  return toWallTime(shifted(time, -ahead, 'millisecond'))
}

/** What the user has left alone goes back as it was stored, and what was changed joins it in its zone. */
function inStoredZone({ timetable, ...values }: EditedValues) {
  const { stored, shown } = timetable
  const daysBack = daysBetween(shown.startDate, stored.startDate)
  return {
    ...values,
    timezone: stored.timezone,
    times: values.times.map((time) => inOwnZone(timetable, time)),
    chosenDays:
      values.frequency === 'SPECIFIC_DAYS'
        ? weekdaysLater(values.chosenDays, daysBack)
        : values.chosenDays,
    startDate: addDays(values.startDate, daysBack),
    endDate: values.endDate && addDays(values.endDate, daysBack),
  }
}

const areOn = (day: WallTime, times: WallTime[]) => times.every((time) => isDateCurrent(time, day))

/**
 * Whether some doses fall on another day here than in their own zone. A moved cycle, a day of the
 * month and a dose that was taken belong to that day, and would not follow the medication.
 */
const belongsToOwnDay = ({ timetable, times }: EditedValues) =>
  !areOn(timetable.stored.times[0], times) &&
  areOn(
    timetable.stored.times[0],
    times.map((time) => inOwnZone(timetable, time)),
  )

/**
 * Changed times and days are saved in the zone in which the form shows them, unless its doses belong
 * to the days of their own, or lie on several days here, which no timetable of this zone can say.
 */
function timetableToSave(edited: EditedValues) {
  const { timetable, times, chosenDays } = edited
  const { stored, shown } = timetable
  const isLeftAlone = isAlike([times, chosenDays], [shown.times, shown.chosenDays])
  const staysInOwnZone =
    stored.times.length > 0 &&
    (isLeftAlone || belongsToOwnDay(edited) || !areOn(shown.times[0], times))
  if (staysInOwnZone) return inStoredZone(edited)
  const { timetable: _, ...values } = edited
  return { ...values, timezone: shown.timezone }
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
