import { defaultCompare } from '@/core/sorting/sorts'
import { addDays, formatTime, isDateAfter, shifted } from '@/core/time/dates'
import { daysBetween, endOfDay } from '@/core/time/days'
import { setTimeToDate } from '@/core/time/instants'
import { toWallTime } from '@/core/time/wallTime'
import { clockTimeIn, offsetIn } from '@/core/time/zones'
import { dailyTimesPerDay } from '../../carePlan/frequencies'
import type { MedicationFormValues } from '../../carePlan/types'
import { weekdaysLater } from '../chosenDays'
import { asTyped } from '../typedNumbers'
import type { EditedValues, Timetable } from '../types'
import { timesForCount } from './timesForCount'

function storedTimetable(medication: MedicationFormValues, zone: string): Timetable {
  const { startDate, chosenDays, timezone } = medication
  const times = [...medication.times].sort((a, b) => defaultCompare(formatTime(a), formatTime(b)))
  return { times, chosenDays, startDate, timezone: timezone || zone }
}

/**
 * By how many milliseconds the clocks of one zone are ahead of those of another at a moment. They
 * show the same where the phone does not know a zone.
 */
const aheadOf = (from: string, to: string, moment: Date) =>
  clockTimeIn(from, moment) && clockTimeIn(to, moment)
    ? offsetIn(to, moment) - offsetIn(from, moment)
    : 0

/** The reminders as the user's zone shows them, on the days on which the first one then falls. */
function shownTimetable(
  { frequency }: MedicationFormValues,
  stored: Timetable,
  { zone, now }: { zone: string; now: Date },
): Timetable {
  const { startDate, chosenDays } = stored
  // Clocks may have changed since the first dose, or will until then.
  const nextDay = endOfDay(isDateAfter(startDate, now) ? startDate : now)
  const ahead = aheadOf(stored.timezone, zone, nextDay)
  const moved = stored.times.map((time) => toWallTime(shifted(time, ahead, 'millisecond')))
  const hasSchedule = moved.length > 0 && frequency !== 'AS_NEEDED'
  const daysLater = hasSchedule ? daysBetween(stored.times[0], moved[0]) : 0
  const times = moved.length > 0 ? moved : timesForCount([], 1, now)
  return {
    times,
    startDate: toWallTime(setTimeToDate(addDays(startDate, daysLater), times[0], 'second')),
    chosenDays: frequency === 'SPECIFIC_DAYS' ? weekdaysLater(chosenDays, daysLater) : chosenDays,
    timezone: zone,
  }
}

/** Dates are texts such as the pickers give, so that a look into a picker is no change. */
export function initialValuesOf(
  medication: MedicationFormValues,
  zone: string,
  now: Date,
): EditedValues {
  const { startDate, endDate } = medication
  const count = medication.times.length || 1
  const stored = storedTimetable(medication, zone)
  const shown = shownTimetable(medication, stored, { zone, now })
  const daysLater = daysBetween(startDate, shown.startDate)
  return {
    timetable: { stored, shown },
    times: shown.times,
    chosenDays: shown.chosenDays,
    startDate: shown.startDate,
    endDate: endDate ? toWallTime(shifted(endDate, daysLater, 'day')) : null,
    numberOfDays: endDate ? String(daysBetween(startDate, endDate) + 1) : '',
    dosage: asTyped(medication.dosage),
    dosageUnit: medication.dosageUnit,
    howToTake: medication.howToTake ?? null,
    notes: asTyped(medication.notes),
    frequency: medication.frequency || null,
    howOften: medication.howOften || null,
    unlistedInterval: medication.unlistedInterval ?? null,
    cyclicSubtype: medication.cyclicSubtype ?? null,
    daysInACycle: asTyped(medication.daysInACycle),
    daysOn: asTyped(medication.daysOn),
    daysOff: asTyped(medication.daysOff),
    numberOfCycles: asTyped(medication.numberOfCycles || null),
    dailyNumberOfTimes: dailyTimesPerDay.find(({ id }) => id === count)?.id ?? 'OTHER',
    dailyNumberOfTimesManual: String(count),
  }
}
