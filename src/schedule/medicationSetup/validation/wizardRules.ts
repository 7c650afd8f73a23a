import { I18n } from '@/i18n/I18n'
import type { TranslationKey } from '@/i18n/types'
import { MEDICATION_NOTES_MAX_LENGTH } from '../../limits'
import { hasDays } from '../chosenDays'
import { isDigitsOnly, isGiven, readCount } from '../typedNumbers'
import type {
  AsRequiredValues,
  DosageValues,
  DurationValues,
  FrequencyValues,
  ReminderTimeValues,
} from '../types'
import { shownDays } from '../wizard/shownDays'
import {
  dailyCountErrors,
  dayCountError,
  doseError,
  limitError,
  LONGEST_COURSE,
  notesError,
  timeErrors,
} from './commonRules'
import { errorMap, when } from './errorMap'

const STEPS = 'app.mycare.addMedication.steps'
const CYCLE = `${STEPS}.cyclicSubFrequency` as const
const TIME_REQUIRED = `${STEPS}.reminderTime.reminderTime.errors.required` as const
const DAYS = `${STEPS}.startDateNumberOfDays.numberOfDays.errors` as const
const CYCLES = `${STEPS}.startDateNumberOfCycles.numberOfCycles.errors` as const
const DAY_REQUIRED = `${CYCLE}.chosenDays.errors.required` as const

export const validateDosage = ({ dosage, dosageUnit, notes }: DosageValues) =>
  errorMap({
    dosageUnit: when(!dosageUnit, `${STEPS}.dosage.unit.errors.required`),
    dosage: doseError(dosage),
    notes: notesError(notes, MEDICATION_NOTES_MAX_LENGTH),
  })

export const validateAsRequiredMedication = (values: AsRequiredValues) =>
  errorMap({ ...validateDosage(values), time: when(!values.time, TIME_REQUIRED) })

function cycleErrors(values: FrequencyValues) {
  const errorOf = (field: 'daysInACycle' | 'daysOn' | 'daysOff') =>
    dayCountError(
      values[field],
      `${CYCLE}.${field}.errors.required`,
      `${CYCLE}.${field}.errors.invalid`,
    )

  switch (values.cyclicSubtype) {
    case 'CUSTOM_CYCLE_DAYS':
      return {
        daysInACycle: errorOf('daysInACycle'),
        chosenDays: when(!hasDays(shownDays(values)), DAY_REQUIRED),
      }
    case 'CUSTOM_PART_OF_A_TREATMENT_CYCLE':
      return { daysOn: errorOf('daysOn'), daysOff: errorOf('daysOff') }
    default:
      return {
        cyclicSubtype: when(!values.cyclicSubtype, `${CYCLE}.cyclicSubtype.errors.required`),
      }
  }
}

function nonCyclicErrors(values: FrequencyValues) {
  const { frequency, howOften } = values
  return {
    frequency: when(!frequency, `${STEPS}.nonCyclicFrequency.frequency.errors.required`),
    howOften: when(
      frequency === 'INTERVAL_DAYS' && !howOften,
      `${STEPS}.howOften.howOften.errors.required`,
    ),
    chosenDays: when(frequency === 'SPECIFIC_DAYS' && !hasDays(shownDays(values)), DAY_REQUIRED),
  }
}

export const frequencyValidationScheme = (values: FrequencyValues) =>
  errorMap({
    isCyclic: when(!values.isCyclic, `${STEPS}.isCyclic.isCyclic.errors.required`),
    ...(values.isCyclic === 'Cyclic' && cycleErrors(values)),
    ...(values.isCyclic === 'NonCyclic' && nonCyclicErrors(values)),
    ...dailyCountErrors(values),
  })

export const reminderTimeValidation = ({ times }: ReminderTimeValues) =>
  errorMap({ times: timeErrors(times, I18n.t(TIME_REQUIRED)) })

const lengthError = (typed: string | undefined, positive: TranslationKey, whole: TranslationKey) =>
  isGiven(typed) &&
  (when(readCount(typed) <= 0, positive) ||
    when(!isDigitsOnly(typed), whole) ||
    limitError(typed, LONGEST_COURSE))

export const startDateNumberOfDaysValidationScheme = (values: DurationValues) =>
  errorMap({
    startDate: when(!values.startDate, `${STEPS}.startDateNumberOfDays.startDate.errors.required`),
    numberOfDays: lengthError(values.numberOfDays, `${DAYS}.positive`, `${DAYS}.invalid`),
    numberOfCycles: lengthError(values.numberOfCycles, `${CYCLES}.positive`, `${CYCLES}.invalid`),
  })
