import { formatCalendarDate } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import type { Instant } from '@/core/time/instants'
import type { LogTime } from '@/core/time/logTime'
import * as drafts from './drafts'
import type { StepsLogTypeIds, StepsValues } from './steps'
import type { DailyLogClass, Grade, LogEntry, LogType, Warning } from './types'
import type { WarningModalId } from './warningModals'

type LoggedKind =
  'symptoms' | 'temperature' | 'feeling' | 'activities' | 'weight' | 'sleep' | 'bloodPressure'

/** The logs of one day by their kind, each list as the backend sent it: the latest first. */
export type Logged = Record<LoggedKind, LogEntry[]>

export type Search = { searchQuery: string; isSearching: boolean; searchResults: LogType[] }

export const NO_GRADE = -1
export const MIDDLE_FEELING = 50
export const NO_SEARCH: Search = { searchQuery: '', isSearching: false, searchResults: [] }

export type LogState = {
  logs: {
    symptoms: LogType[]
    activityList: LogType[]
    /** Identifiers; the programmes' priorities are among the favourites too. */
    favourite: { symptoms: string[] }
    programPriority: { symptoms: string[] }
    /** Without lists until those of the shown day have come. */
    logged: Partial<Logged>
  }
  /** Without figures until those of the shown day have come. */
  steps: StepsValues & { logTypeIds?: StepsLogTypeIds }
  /**
   * The day that was chosen on Track, or else today: new logs are of it. Earlier versions stored the
   * instant at which the day began.
   */
  selectedDate: CalendarDate | Instant
  /** The day whose logs are on show: the selected one, until a saved log or a form leads to its own. */
  shownDate: CalendarDate | null
  selectedLogTypes: Partial<Record<DailyLogClass, boolean>>
  searchSymptom: Search
  searchActivity: Search
  recentTypes: { symptoms: LogType[]; activityList: LogType[] }
  /** The times up to which the steps sync has to read and send a day's total. */
  datesToLogSteps: LogTime[] | null
  stepsToLog: { error: string | null }
  logSymptom: drafts.SymptomDraft
  selectedActivity: drafts.ActivityDraft
  logTemperature: drafts.TemperatureDraft
  /** By the modal that shows it. */
  warnings: Partial<Record<WarningModalId, Warning>>
  /** The users who have answered the offer of the sleep course. */
  modalToSeeSleepCourseIsShown: (string | number)[]
  lastLoggedSymptom: drafts.SymptomRecord | null
  symptomModal: {
    grade: Grade | typeof NO_GRADE
    /** The time of the log, also of one that has to be saved again. */
    pickedAt?: LogTime
    /** Kept here, as the warning of a dangerous grade takes the modal's place meanwhile. */
    isSaving?: boolean
    lastTimeModalShown: Instant
  }
  feelingModal: { value: number; lastTimeModalShown: Instant; hasLoggedFeeling: boolean }
  /** The advice card of the day, and the start of the day on which it came up. */
  advice: { index: number; date: Instant | null }
  /** When the first log was followed by the offer to connect a health app. */
  lastLog: Instant | null
}

export type WithLog = { log: LogState }

export const newLogState = (now: Date): LogState => ({
  logs: {
    symptoms: [],
    activityList: [],
    favourite: { symptoms: [] },
    programPriority: { symptoms: [] },
    logged: {},
  },
  steps: {},
  selectedDate: formatCalendarDate(now),
  shownDate: null,
  selectedLogTypes: { SYMPTOMS: true, TEMPERATURE: true, FEELING: true, ACTIVITY: true },
  searchSymptom: NO_SEARCH,
  searchActivity: NO_SEARCH,
  recentTypes: { symptoms: [], activityList: [] },
  datesToLogSteps: null,
  stepsToLog: { error: null },
  logSymptom: drafts.newSymptomDraft(),
  selectedActivity: drafts.newActivityDraft(),
  logTemperature: drafts.newTemperatureDraft(),
  warnings: {},
  modalToSeeSleepCourseIsShown: [],
  lastLoggedSymptom: null,
  symptomModal: { grade: NO_GRADE, lastTimeModalShown: '' },
  feelingModal: { value: MIDDLE_FEELING, lastTimeModalShown: '', hasLoggedFeeling: false },
  advice: { index: 0, date: null },
  lastLog: null,
})
