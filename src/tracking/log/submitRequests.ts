import type { TemperatureUnitId, WeightUnitId } from '@/accounts/user/units'
import { listOf, or } from '@/core/reading/readers'
import { defineRequest } from '@/core/requests/defineRequest'
import type { RequestDescriptor } from '@/core/requests/types'
import { api } from '@/core/requests/url'
import type { LogTime } from '@/core/time/logTime'
import type { SymptomRecord } from './drafts'
import { newLogTrace, watchedLogTrace } from './newLogTrace'
import { aSavedLog } from './readers'
import { LOG_TYPE_NAMES } from './types'
import type { BloodPressureData, Figure, LogData, NewLogEntry, SavedLog, SleepData } from './types'

const post = (...logs: NewLogEntry[]): RequestDescriptor => ({
  method: 'post',
  url: api`api/v1/logs`,
  data: logs,
})

const postNamed = (logTypeIdentifier: string, data: LogData, date: LogTime) =>
  post({ logTypeIdentifier, data, date })

/** They are saved whatever the answer says of them. */
const savedLogs = { reads: or(listOf(aSavedLog), []), inHomeZone: true }

/** The user waits for the list that shows it. */
const anEnteredLog = { ...savedLogs, isWaitedFor: true, trace: newLogTrace }
const aNewLog = { ...anEnteredLog, isAchievement: true }
const aWatchedLog = { ...aNewLog, trace: watchedLogTrace }

/** Either minutes (`duration`) or a count (`value`). */
type Activity = { logTypeId: number; duration?: Figure; value?: Figure; notes?: string }

export const submitLogActivityRequest = defineRequest<Activity & { date: LogTime }, SavedLog[]>(
  'SUBMIT_LOG_ACTIVITY_REQUEST',
  ({ logTypeId, duration, value, notes, date }) =>
    post({ logTypeId, data: { durationMins: duration, value, notes }, date }),
  aNewLog,
)

export const submitLogStepsRequest = defineRequest<{ loggedSteps: NewLogEntry[] }, SavedLog[]>(
  'SUBMIT_LOG_STEPS_REQUEST',
  ({ loggedSteps }) => post(...loggedSteps),
  savedLogs,
)

/** The value is a percentage; the backend keeps a fraction. */
export const submitLogFeelingRequest = defineRequest<
  { value: number; date: LogTime; isModal?: boolean },
  SavedLog[]
>(
  'SUBMIT_LOG_FEELING_REQUEST',
  ({ value, date }) => postNamed(LOG_TYPE_NAMES.FEELING, { value: (value / 100).toFixed(2) }, date),
  // The user may be elsewhere by then, and would not know what has failed.
  { ...aNewLog, failureText: 'app.logs.feelingSeverity.notSaved' },
)

/** Only the check-in leaves the user where they are (`shouldNavigate`). */
export type NewSymptom = SymptomRecord & { editMode?: boolean; shouldNavigate?: boolean }

export const submitLogSymptomRequest = defineRequest<NewSymptom, SavedLog[]>(
  'SUBMIT_LOG_SYMPTOM_REQUEST',
  ({ logTypeId, grade, notes, date }) => post({ logTypeId, data: { grade, notes }, date }),
  aWatchedLog,
)

export const editLogSymptomRequest = defineRequest<NewSymptom & { logId: number }, SavedLog>(
  'EDIT_LOG_SYMPTOM_REQUEST',
  ({ logId, grade, notes, date }) => ({
    method: 'patch',
    url: api`api/v1/logs/${logId}`,
    data: { data: { grade, notes }, date },
  }),
  { reads: aSavedLog, isWaitedFor: true },
)

type Weight = { value: Figure; date: LogTime }
type Temperature = Weight & { notes?: string }

/** A reading with the unit in which it was typed: the account stores it in its own. */
export type TypedTemperature = Temperature & { unit: TemperatureUnitId }
export type TypedWeight = Weight & { unit: WeightUnitId }

export const submitLogTemperatureRequest = defineRequest<Temperature, SavedLog[]>(
  'SUBMIT_LOG_TEMPERATURE_REQUEST',
  ({ value, notes, date }) => postNamed(LOG_TYPE_NAMES.TEMPERATURE, { value, notes }, date),
  aWatchedLog,
)

/** In the account's unit; stones and pounds are sent as pounds. */
export const submitLogWeightRequest = defineRequest<Weight, SavedLog[]>(
  'SUBMIT_LOG_WEIGHT_REQUEST',
  ({ value, date }) => postNamed(LOG_TYPE_NAMES.WEIGHT, { value }, date),
  anEnteredLog,
)

/** A night belongs to the day of waking: `date` is that time. */
export const submitLogSleepRequest = defineRequest<
  { value: SleepData; date: LogTime; shouldNavigate?: boolean },
  SavedLog[]
>(
  'SUBMIT_LOG_SLEEP_REQUEST',
  ({ value, date }) => postNamed(LOG_TYPE_NAMES.WAKEUP_FEELING, value, date),
  aNewLog,
)

export type BloodPressure = { value: BloodPressureData; date: LogTime }

export const submitLogBloodPressureRequest = defineRequest<BloodPressure, SavedLog[]>(
  'SUBMIT_LOG_BLOOD_PRESSURE_REQUEST',
  ({ value, date }) => postNamed(LOG_TYPE_NAMES.BLOOD_PRESSURE, value, date),
  aNewLog,
)
