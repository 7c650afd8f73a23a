import isAlike from 'fast-deep-equal'

import { addDays, formatTime, isDateCurrent } from '@/core/time/dates'
import { daysBetween } from '@/core/time/days'
import type { WallTime } from '@/core/time/wallTime'
import type { MedicationData, MedicationFormValues } from '../../carePlan/types'
import { weekdaysLater } from '../chosenDays'
import { asTyped, readDose } from '../typedNumbers'
import type { EditedValues } from '../types'
import { ownAt } from './clocks'
import type { Clocks } from './clocks'
import { endsWithItsCycles } from './endOfTreatment'
import type { LastDay } from './lastDay'

const clockTimesOf = (times: WallTime[]) => times.map((time) => formatTime(time))

/** The times of the form on the clocks of the medication's own zone: those left alone as they were. */
function timesInOwnZone({ timetable: { stored, shown, clocks }, times }: EditedValues) {
  const clockTimes = clockTimesOf(shown.times)
  return times.map(
    (time) => stored.times[clockTimes.indexOf(formatTime(time))] ?? ownAt(time, clocks),
  )
}

/** The timetable in its stored zone. What the user has left alone stays as it was. */
function inStoredZone(edited: EditedValues) {
  const { timetable, ...values } = edited
  const { stored, shown } = timetable
  const daysBack = daysBetween(shown.startDate, stored.startDate)
  return {
    ...values,
    timezone: stored.timezone,
    times: timesInOwnZone(edited),
    chosenDays:
      values.frequency === 'SPECIFIC_DAYS'
        ? weekdaysLater(values.chosenDays, daysBack)
        : values.chosenDays,
    startDate: addDays(values.startDate, daysBack),
    endDate: values.endDate && addDays(values.endDate, daysBack),
  }
}

/**
 * The timetable in the user's zone. The first day stays where a treatment is counted from it: if it
 * moved, a cycle that was put off would be lost.
 */
function asShown({ timetable: { stored, shown }, ...values }: EditedValues) {
  const countsFromFirstDay = values.frequency === 'DAILY' || values.frequency === 'CYCLIC'
  const isFirstDayKept = countsFromFirstDay && values.startDate === shown.startDate
  return {
    ...values,
    timezone: shown.timezone,
    startDate: isFirstDayKept ? stored.startDate : values.startDate,
  }
}

/** Whether it is the same day here and in the medication's own zone when its doses are due. */
const haveOneDay = (times: WallTime[], clocks: Clocks) =>
  times.every((time) => isDateCurrent(ownAt(time, clocks), time))

/**
 * A changed timetable is saved in the user's zone. But where doses fall on another day than in the
 * medication's own zone, before the change and after it, it stays in its own: a dose that was taken
 * belongs to its day there, and would be due again.
 */
function timetableToSave(edited: EditedValues) {
  const { times, chosenDays } = edited
  const { shown, clocks } = edited.timetable
  const isLeftAlone = isAlike(
    [clockTimesOf(times), chosenDays],
    [clockTimesOf(shown.times), shown.chosenDays],
  )
  const isWithinDays = haveOneDay(times, clocks) || haveOneDay(shown.times, clocks)
  return isLeftAlone || !isWithinDays ? inStoredZone(edited) : asShown(edited)
}

/** What is sent when the form is saved. */
export const editedData = (
  values: EditedValues,
  medication: MedicationFormValues,
): MedicationData => ({
  ...timetableToSave(values),
  // Such an end would hold back the cycles that the user has just added.
  numberOfDays: endsWithItsCycles(medication) ? '' : values.numberOfDays,
  name: medication.name,
  externalId: medication.externalId,
  snomedId: medication.externalId,
  howToTake: values.howToTake || 'NOT_APPLICABLE',
  dosage: values.dosage === asTyped(medication.dosage) ? values.dosage : readDose(values.dosage),
})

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
