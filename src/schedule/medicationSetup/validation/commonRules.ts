import { formatTime } from '@/core/time/dates'
import { I18n } from '@/i18n/I18n'
import type { TranslationKey } from '@/i18n/types'
import { MAX_TIMES_PER_DAY } from '../../limits'
import { isDigitsOnly, isGiven, readCount, readDose } from '../typedNumbers'
import type { DailyCountValues } from '../types'
import { when } from './errorMap'

const STEPS = 'app.mycare.addMedication.steps'
const MAX_DOSE_LENGTH = 12
/** A picker draws a circle for each day of a cycle, and the request lists each day on. */
export const LONGEST_CYCLE = 999
/** Much longer ones end on no day that a date can hold, and would be saved as without an end. */
export const LONGEST_COURSE = 9999

export function doseError(dosage: string) {
  if (!isGiven(dosage)) return `${STEPS}.dosage.dosage.errors.required` as const
  return (
    when(readDose(dosage) === '0', `${STEPS}.dosage.dosage.errors.positive`) ||
    when(dosage.length > MAX_DOSE_LENGTH, `${STEPS}.dosage.dosage.errors.limit`)
  )
}

export const notesError = (notes: string, maxLength: number) =>
  notes.length > maxLength && I18n.t(`${STEPS}.dosage.notes.errors.noteLength`, { maxLength })

/** No field cuts a longer number to its first digits: it would pass for another one. */
export const limitError = (typed: string | undefined, limit: number) =>
  Number(typed) > limit && I18n.t('app.general.errors.atMost', { limit })

/** Of the days of a cycle, or of its days on or off. */
export const dayCountError = (typed: string, required: TranslationKey, invalid: TranslationKey) =>
  when(!isGiven(typed), required) ||
  when(!isDigitsOnly(typed), invalid) ||
  limitError(typed, LONGEST_CYCLE)

function typedCountError(typed: string) {
  const count = readCount(typed)
  const errors = `${STEPS}.timesPerDay.dailyNumberOfTimesManual.errors` as const
  return (
    when(!Number.isInteger(count) || count <= 0, `${errors}.invalid`) ||
    when(count > MAX_TIMES_PER_DAY, `${errors}.exceedLimit`)
  )
}

export const dailyCountErrors = (values: DailyCountValues) => ({
  dailyNumberOfTimes: when(
    !values.dailyNumberOfTimes,
    `${STEPS}.timesPerDay.dailyNumberOfTimes.errors.required`,
  ),
  dailyNumberOfTimesManual:
    values.dailyNumberOfTimes === 'OTHER' && typedCountError(values.dailyNumberOfTimesManual),
})

/** Two reminders are the same when they show the same hour and minute. */
export function timeErrors(times: (string | null)[], whenNotSet: string) {
  const clockTimes = times.map((time) => time && formatTime(time))
  const errors = clockTimes.map((time) => {
    if (!time) return whenNotSet
    const isDuplicate = clockTimes.indexOf(time) !== clockTimes.lastIndexOf(time)
    return isDuplicate ? I18n.t(`${STEPS}.reminderTime.reminderTime.errors.duplicate`) : null
  })
  return errors.some((error) => error !== null) && errors
}
