import { defaultCompare } from '@/core/sorting/sorts'
import { addDays, formatTime } from '@/core/time/dates'
import { daysBetween } from '@/core/time/days'
import { setTimeToDate, toInstant } from '@/core/time/instants'
import type { Instant } from '@/core/time/instants'
import { offsetIn } from '@/core/time/zones'
import { dailyTimesPerDay } from '../../carePlan/frequencies'
import type { MedicationFormValues } from '../../carePlan/types'
import { asTyped } from '../typedNumbers'
import type { EditedValues } from '../types'

/** The time that the clocks of one zone show when those of another show this one. */
function movedBetween(from: string | undefined, to: string, time: Instant): Instant {
  if (!from || from === to) return time
  const moved = new Date(time)
  // On the face of the clock: the phone's own clock change is no part of the difference.
  moved.setMilliseconds(moved.getMilliseconds() + offsetIn(to, time) - offsetIn(from, time))
  return toInstant(moved)
}

/** The reminders as the user's zone shows them, and the day on which the first one then falls. */
function timesAndStart(medication: MedicationFormValues, zone: string, now: Date) {
  const saved = [...medication.times].sort((a, b) => defaultCompare(formatTime(a), formatTime(b)))
  const moved = saved.map((time) => movedBetween(medication.timezone, zone, time))
  const hasSchedule = saved.length > 0 && medication.frequency !== 'AS_NEEDED'
  const startDay = addDays(medication.startDate, hasSchedule ? daysBetween(saved[0], moved[0]) : 0)
  const times = saved.length > 0 ? moved : [toInstant(now)]
  return { times, startDate: toInstant(setTimeToDate(startDay, times[0], 'second')) }
}

/** Dates are texts such as the pickers give, so that a look into a picker is no change. */
export function initialValuesOf(
  medication: MedicationFormValues,
  zone: string,
  now: Date,
): EditedValues {
  const { startDate, endDate } = medication
  const count = medication.times.length || 1
  return {
    ...timesAndStart(medication, zone, now),
    endDate: endDate ? toInstant(endDate) : null,
    numberOfDays: endDate ? String(daysBetween(startDate, endDate) + 1) : '',
    dosage: asTyped(medication.dosage),
    dosageUnit: medication.dosageUnit,
    howToTake: medication.howToTake ?? null,
    notes: asTyped(medication.notes),
    frequency: medication.frequency || null,
    howOften: medication.howOften || null,
    unlistedInterval: medication.unlistedInterval ?? null,
    chosenDays: medication.chosenDays,
    cyclicSubtype: medication.cyclicSubtype ?? null,
    daysInACycle: asTyped(medication.daysInACycle),
    daysOn: asTyped(medication.daysOn),
    daysOff: asTyped(medication.daysOff),
    numberOfCycles: asTyped(medication.numberOfCycles || null),
    dailyNumberOfTimes: dailyTimesPerDay.find(({ id }) => id === count)?.id ?? 'OTHER',
    dailyNumberOfTimesManual: String(count),
  }
}
