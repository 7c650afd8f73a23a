import { defaultCompare } from '@/core/sorting/sorts'
import { addDays, formatCalendarDate, formatTime, isDateAfter, shifted } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { daysBetween } from '@/core/time/days'
import { setTimeToDate } from '@/core/time/instants'
import { toWallTime } from '@/core/time/wallTime'
import { dailyTimesPerDay } from '../../carePlan/frequencies'
import type { MedicationFormValues } from '../../carePlan/types'
import { weekdaysLater } from '../chosenDays'
import { asTyped } from '../typedNumbers'
import type { EditedValues, Timetable } from '../types'
import { hereAt } from './clocks'
import type { Clocks } from './clocks'
import { timesForCount } from './timesForCount'

type Opening = {
  /** In which the times are shown. */
  zone: string
  now: Date
  /** Unless it is unknown. */
  nextDoseDay?: CalendarDate
}

function storedTimetable(medication: MedicationFormValues, zone: string): Timetable {
  const { startDate, chosenDays, timezone } = medication
  const times = [...medication.times].sort((a, b) => defaultCompare(formatTime(a), formatTime(b)))
  return { times, chosenDays, startDate, timezone: timezone || zone }
}

/** The reminders as the user's zone shows them, on the days on which the first one then falls. */
function shownTimetable(
  { frequency }: MedicationFormValues,
  stored: Timetable,
  clocks: Clocks,
): Timetable {
  const { startDate, chosenDays } = stored
  const moved = stored.times.map((time) => hereAt(time, clocks))
  const hasSchedule = moved.length > 0 && frequency !== 'AS_NEEDED'
  const daysLater = hasSchedule ? daysBetween(stored.times[0], moved[0]) : 0
  const times = moved.length > 0 ? moved : timesForCount([], 1, clocks.now)
  return {
    times,
    startDate: toWallTime(setTimeToDate(addDays(startDate, daysLater), times[0], 'second')),
    chosenDays: frequency === 'SPECIFIC_DAYS' ? weekdaysLater(chosenDays, daysLater) : chosenDays,
    timezone: clocks.here,
  }
}

/** Dates are written as the pickers write them, so that merely opening a picker changes nothing. */
export function initialValuesOf(
  medication: MedicationFormValues,
  { zone, now, nextDoseDay }: Opening,
): EditedValues {
  const { startDate, endDate } = medication
  const day = nextDoseDay ?? formatCalendarDate(isDateAfter(startDate, now) ? startDate : now)
  const count = medication.times.length || 1
  const stored = storedTimetable(medication, zone)
  const clocks = { own: stored.timezone, here: zone, day, now }
  const shown = shownTimetable(medication, stored, clocks)
  const daysLater = daysBetween(startDate, shown.startDate)
  return {
    timetable: { stored, shown, clocks },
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
