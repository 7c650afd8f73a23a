import {
  boolean,
  date,
  figure,
  listOf,
  number,
  oneOf,
  only,
  or,
  orEmpty,
  record,
  text,
  word,
} from '@/core/reading/readers'
import type {
  FavouriteLogType,
  Grade,
  LogClass,
  LogData,
  LogEntry,
  LogType,
  ProjectWarning,
  SavedLog,
  SymptomLevel,
  Warning,
} from './types'

const grade = (value: unknown) => number(value) as Grade | undefined

const aLevel = record<SymptomLevel>({
  id: grade,
  about: orEmpty(text),
  isDanger: or(boolean, false),
})

export const symptomLevels = listOf(aLevel)

export const aLogType = record<LogType>(
  { logTypeId: number, identifier: word, name: orEmpty(text), logClass: orEmpty<LogClass>(text) },
  { levels: symptomLevels, comment: text, deprecated: boolean },
)

const logData = record<LogData>(
  {},
  {
    value: figure,
    durationMins: figure,
    grade,
    notes: text,
    unit: text,
    bedTime: date,
    wakeupTime: date,
    wakeupFeeling: or(figure, null),
    systolic: figure,
    diastolic: figure,
  },
)

/** A symptom or an activity says something by its name alone, a reading only by its figures. */
function saysSomething({ logClass, data }: LogEntry) {
  switch (logClass) {
    case 'FEELING':
    case 'TEMPERATURE':
    case 'WEIGHT':
      return data.value !== undefined
    case 'SLEEP':
      return !!data.bedTime && !!data.wakeupTime
    case 'BLOOD_PRESSURE':
      return data.systolic !== undefined && data.diastolic !== undefined
    default:
      return true
  }
}

const warningMessages = listOf(
  record<ProjectWarning>({ projectName: orEmpty(text), message: word }),
)

export const aWarning = record<Warning>({
  form: oneOf('logSymptom', 'logSymptomModal', 'logTemperature', 'logBloodPressure'),
  entered: logData,
  isSaved: boolean,
  notes: or(warningMessages, []),
})

export const aLogEntry = only(
  record<LogEntry>(
    {
      logId: number,
      logTypeId: number,
      logType: orEmpty(text),
      logTypeName: orEmpty(text),
      logClass: orEmpty<LogClass>(text),
      date,
      data: or(logData, {}),
    },
    { level: aLevel, warningMessages },
  ),
  saysSomething,
)

export const aSavedLog = record<SavedLog>(
  { logClass: orEmpty<LogClass>(text), data: or(logData, {}) },
  { warningMessages },
)

export const aFavouriteType = record<FavouriteLogType>({ identifier: word, favouriteType: text })
