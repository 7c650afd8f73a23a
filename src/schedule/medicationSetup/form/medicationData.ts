import isAlike from 'fast-deep-equal'

import { addDays, isDateCurrent } from '@/core/time/dates'
import { daysBetween } from '@/core/time/days'
import type { WallTime } from '@/core/time/wallTime'
import type { MedicationData, MedicationFormValues } from '../../carePlan/types'
import { weekdaysLater } from '../chosenDays'
import { asTyped, readDose } from '../typedNumbers'
import type { EditedValues } from '../types'
import { ownAt } from './clocks'
import type { LastDay } from './lastDay'

/** The times of the form on the clocks of the medication's own zone: those left alone as they were. */
function timesInOwnZone({ timetable: { stored, shown, clocks }, times }: EditedValues) {
  return times.map((time, place) =>
    time === shown.times[place] ? stored.times[place] : ownAt(time, clocks),
  )
}

/** What the user has left alone goes back as it was stored, and what was changed joins it in its zone. */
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

const areOn = (day: WallTime, times: WallTime[]) => times.every((time) => isDateCurrent(time, day))

/**
 * Whether some doses fall on another day here than in their own zone. A moved cycle, a day of the
 * month and a dose that was taken belong to that day, and would not follow the medication.
 */
function belongsToOwnDay(edited: EditedValues) {
  const [ownDay] = edited.timetable.stored.times
  return !areOn(ownDay, edited.times) && areOn(ownDay, timesInOwnZone(edited))
}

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
