import type { TemperatureUnitId, WeightUnitId } from '@/accounts/user/units'
import type { Instant } from '@/core/time/instants'
import type { LogTime } from '@/core/time/logTime'

export const logClass = {
  ACTIVITY: 'ACTIVITY',
  SYMPTOM: 'SYMPTOMS',
  SLEEP: 'SLEEP',
  NUTRITION: 'NUTRITION',
  FEELING: 'FEELING',
  TEMPERATURE: 'TEMPERATURE',
  WEIGHT: 'WEIGHT',
  MOOD: 'MOOD',
  BLOOD_PRESSURE: 'BLOOD_PRESSURE',
} as const
export type LogClass = (typeof logClass)[keyof typeof logClass]

/** The classes that the app has screens for. */
export type DailyLogClass = Exclude<LogClass, 'NUTRITION' | 'MOOD'>

/** The types that a post names by their identifier; symptoms and activities go by their id. */
export const LOG_TYPE_NAMES = {
  FEELING: 'FEELING',
  TEMPERATURE: 'TEMPERATURE',
  WEIGHT: 'WEIGHT',
  WAKEUP_FEELING: 'WAKEUP_FEELING',
  BLOOD_PRESSURE: 'BLOOD_PRESSURE',
} as const

export type Grade = 0 | 1 | 2 | 3 | 4
export type SymptomLevel = { id: Grade; about: string; isDanger: boolean }

/** One thing that can be logged, from the backend's catalogue. */
export type LogType = {
  logTypeId: number
  identifier: string
  name: string
  logClass: LogClass
  /** The grades of a symptom, from the highest down. */
  levels?: SymptomLevel[]
  comment?: string
  deprecated?: boolean
}

/** The backend gives a figure back as it was posted: read it with `Number` before using it. */
export type Figure = number | string

export type SleepData = { bedTime: Instant; wakeupTime: Instant; wakeupFeeling: Figure | null }
export type BloodPressureData = { systolic: Figure; diastolic: Figure }

/** The values of a log; which of them it has goes by its class. */
export type LogData = Partial<SleepData & BloodPressureData> & {
  value?: Figure
  durationMins?: Figure
  grade?: Grade
  notes?: string
  /** The user's unit at the time, added by the backend. */
  unit?: TemperatureUnitId | WeightUnitId
}

/** What a research project has to say about a value that was just logged. */
export type ProjectWarning = { projectName: string; message: string }

/** The forms that may take a dangerous value, the check-in among them (`logSymptomModal`). */
export type WatchedForm = 'logSymptom' | 'logSymptomModal' | 'logTemperature' | 'logBloodPressure'

/** What the user is warned of: a dangerous value, or one of which projects have something to say. */
export type Warning = {
  form: WatchedForm
  entered: LogData
  /** Whether that was known when the warning came. */
  isSaved: boolean
  /** Without any, the app has its own words. */
  notes: ProjectWarning[]
}

export type LogEntry = {
  logId: number
  logTypeId: number
  /** The identifier of its type. */
  logType: string
  logTypeName: string
  logClass: LogClass
  date: LogTime
  data: LogData
  level?: SymptomLevel
  /** Only in the answer to a post or an edit. */
  warningMessages?: ProjectWarning[]
}

/** What the app reads of a log that it has just saved. */
export type SavedLog = Pick<LogEntry, 'logClass' | 'data' | 'warningMessages'>

/** The request pipeline adds `timezone`. */
export type NewLogEntry = ({ logTypeId: number } | { logTypeIdentifier: string }) & {
  data: LogData
  date: LogTime
}

/** Who put a symptom among the favourites: a programme's are its priorities. */
export const FavouriteType = { PROGRAM: 'PROGRAM', USER: 'USER' } as const
export type FavouriteLogType = { identifier: string; favouriteType: keyof typeof FavouriteType }

export type VitalSignTexts =
  `app.logs.${'temperature' | 'weight' | 'sleepLogsList' | 'bloodPressureLogsList'}`

/** The groups of the catalogue in which the lists of a day have their texts under the same names. */
export type DayListTexts =
  VitalSignTexts | `app.logs.${'symptomsLogsList' | 'activitiesLogsList' | 'logFeeling'}`
