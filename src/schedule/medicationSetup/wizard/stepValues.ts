import { formatTime, isDateAfter } from '@/core/time/dates'
import type { CalendarDate, DateLike } from '@/core/time/dates'
import { startOfDay } from '@/core/time/days'
import { setTimeToDate, toInstant } from '@/core/time/instants'
import { atClockTime } from '@/core/time/wallTime'
import { withNewer } from '@/ui/form/useNewerValues'
import type { Renewal } from '@/ui/form/useNewerValues'
import type { MedicationToAdd } from '../../carePlan/types'
import { asTyped, readDose } from '../typedNumbers'
import type { AsRequiredValues, DosageValues, FrequencyValues, ReminderTimeValues } from '../types'
import { dailyCount } from './dailyCount'
import { shownDays } from './shownDays'
import type { StepAnswers } from './stepsData'

// For each step: the values with which its form opens, and the answers that it hands on.

export const dosageValues = (medication: MedicationToAdd): DosageValues => ({
  dosage: asTyped(medication.dosage),
  dosageUnit: medication.dosageUnit,
  howToTake: medication.howToTake,
  notes: asTyped(medication.notes),
})

export const dosageAnswers = (values: DosageValues): StepAnswers => ({
  ...values,
  dosage: readDose(values.dosage),
  howToTake: values.howToTake || 'NOT_APPLICABLE',
})

const cyclicOption = (isCyclic: boolean) => (isCyclic ? 'Cyclic' : 'NonCyclic')

export const frequencyValues = (medication: MedicationToAdd): FrequencyValues => ({
  isCyclic: medication.isCyclic === null ? null : cyclicOption(medication.isCyclic),
  cyclicSubtype: medication.cyclicSubtype,
  chosenDays: medication.chosenDays ?? {},
  daysInACycle: asTyped(medication.daysInACycle),
  daysOn: asTyped(medication.daysOn),
  daysOff: asTyped(medication.daysOff),
  // "CYCLIC" is no choice of this field: whoever answers "No" after all has to choose anew.
  frequency: medication.frequency === 'CYCLIC' ? null : medication.frequency,
  howOften: medication.howOften,
  dailyNumberOfTimes: medication.dailyNumberOfTimes,
  dailyNumberOfTimesManual: asTyped(medication.dailyNumberOfTimesManual),
})

export function frequencyAnswers(values: FrequencyValues, { times }: MedicationToAdd): StepAnswers {
  const isCyclic = values.isCyclic === 'Cyclic'
  return {
    ...values,
    isCyclic,
    frequency: isCyclic ? 'CYCLIC' : values.frequency,
    chosenDays: shownDays(values),
    daysInACycle: values.daysInACycle || null,
    daysOn: values.daysOn || null,
    daysOff: values.daysOff || null,
    dailyNumberOfTimesManual: values.dailyNumberOfTimesManual || null,
    times: times?.length === dailyCount(values) ? times : null,
  }
}

export const reminderTimeValues = (
  medication: MedicationToAdd,
  today: DateLike,
): ReminderTimeValues => ({
  times:
    medication.times?.map((time) => atClockTime(today, time)) ??
    Array.from({ length: dailyCount(medication) || 1 }, () => null),
})

export const reminderTimeAnswers = ({ times }: ReminderTimeValues): StepAnswers => ({
  times: times.flatMap((time) => (time ? formatTime(time) : [])),
})

export function asRequiredValues(
  medication: MedicationToAdd,
  selectedDay: CalendarDate,
  now: Date,
): AsRequiredValues {
  const day = isDateAfter(selectedDay, now) ? now : selectedDay
  return { ...dosageValues(medication), time: toInstant(setTimeToDate(startOfDay(day), now)) }
}

/** The time follows the clock until it is picked, or its dose is entered. */
export const withLaterTime = (typed: AsRequiredValues, renewal: Renewal<AsRequiredValues>) =>
  withNewer(typed, renewal, [['dosage', 'time']])

export const asRequiredAnswers = ({ time, ...values }: AsRequiredValues): StepAnswers => ({
  ...dosageAnswers(values),
  frequency: 'AS_NEEDED',
  startDate: time,
  time,
})
