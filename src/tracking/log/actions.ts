import { createAction } from '@reduxjs/toolkit'

import type { Steering } from '@/core/requests/types'
import type { CalendarDate } from '@/core/time/dates'
import type { Instant } from '@/core/time/instants'
import type { LogTime } from '@/core/time/logTime'
import type {
  ActivityDraft,
  FieldChange,
  SymptomDraft,
  SymptomRecord,
  TemperatureDraft,
} from './drafts'
import type { LogState } from './state'
import type { BloodPressure, NewSymptom, TypedTemperature, TypedWeight } from './submitRequests'
import type { DailyLogClass, LogEntry, Warning } from './types'

// The days

/** Chooses the day of new logs, and shows its own. */
export const setSelectedLogDate = createAction<{ selectedDate: CalendarDate }>(
  'SET_SELECTED_LOG_DATE',
)
/** Shows the logs of a day, without choosing it. */
export const setShownLogDate = createAction<{ shownDate: CalendarDate }>('SET_SHOWN_LOG_DATE')
export const updateLogs = createAction<{ data: LogEntry[] }>('UPDATE_LOGS')
export const setSelectedLogTypes =
  createAction<FieldChange<Record<DailyLogClass, boolean>>>('SET_SELECTED_LOG_TYPES')

// The steps sync

export const requestDatesToLogSteps = createAction('GET_LAST_STEPS_UPDATE_DATE')
export const setDatesToLogSteps = createAction<LogTime[]>('SET_DATES_TO_LOG_STEPS')
export const resetDatesToLogSteps = createAction('RESET_DATES_TO_LOG_STEPS')
export const setStepsToLogError = createAction<{ error: string }>('SET_STEPS_TO_LOG_ERROR')
export const resetStepsToLogError = createAction('RESET_STEPS_TO_LOG_ERROR')
export const stepsUpdateNotRequired = createAction('STEPS_UPDATE_NOT_REQUIRED')

// Favourites and searches

/** Makes the backend's favourites equal to this whole list, and goes back one screen. */
export const updateFavouriteSymptomsIds = createAction<string[]>('UPDATE_FAVOURITE_SYMPTOMS_IDS')
export const setFavouriteSymptomsIds = createAction<string[]>('SET_FAVOURITE_SYMPTOMS_IDS')
export const setProgramPrioritySymptomsIds = createAction<string[]>(
  'SET_PROGRAM_PRIORITY_SYMPTOMS_IDS',
)

type Query = { searchQuery: string }

export const setSearchSymptomQuery = createAction<Query>('SET_SEARCH_SYMPTOM_QUERY')
export const resetSearchSymptomQuery = createAction('RESET_SEARCH_SYMPTOM_QUERY')
export const setSearchActivityQuery = createAction<Query>('SET_SEARCH_ACTIVITY_QUERY')
export const resetSearchActivityQuery = createAction('RESET_SEARCH_ACTIVITY_QUERY')

// Entries in progress

type ActivityFigure = { fieldName: 'duration' | 'value' }

export const setSelectedLogSymptom = createAction<Partial<SymptomDraft>>('SET_SELECTED_LOG_SYMPTOM')
export const resetLogSymptom = createAction('RESET_LOG_SYMPTOM')

export const setSelectedActivity =
  createAction<Pick<ActivityDraft, 'id' | 'title'>>('SET_SELECTED_ACTIVITY')
export const setActivityData = createAction<FieldChange<ActivityDraft>>('SET_ACTIVITY_DATA')
export const incrementActivityData = createAction<ActivityFigure>('INCREMENT_ACTIVITY_DATA')
export const decrementActivityData = createAction<ActivityFigure>('DECREMENT_ACTIVITY_DATA')

export const setTemperatureData =
  createAction<FieldChange<TemperatureDraft>>('SET_TEMPERATURE_DATA')
export const incrementTemperatureValue = createAction('INCREMENT_TEMPERATURE_VALUE')
export const decrementTemperatureValue = createAction('DECREMENT_TEMPERATURE_VALUE')

// Readings are sent by these, never by their requests: a change of unit may be under way.
export const saveTemperature = createAction<TypedTemperature>('SAVE_TEMPERATURE')
export const saveWeight = createAction<TypedWeight>('SAVE_WEIGHT')

/** Refuses what cannot be a reading, and sends all others. */
export const saveBloodPressure = createAction<BloodPressure>('SAVE_BLOOD_PRESSURE')

/** Sends a new symptom, and gives the advice that a severe one needs. */
export const saveSymptom = createAction<NewSymptom & Steering>('SAVE_SYMPTOM')

/** The same for a log that was changed, which is saved on what another phone has made of it. */
export const saveSymptomChange = createAction<{ draft: SymptomDraft; day: CalendarDate }>(
  'SAVE_SYMPTOM_CHANGE',
)

export const setWarning = createAction<Warning>('SET_WARNING')

// What the prompts remember

export const setLastLoggedSymptom = createAction<SymptomRecord>('SET_LAST_LOGGED_SYMPTOM')
export const clearLastLoggedSymptom = createAction('CLEAR_LAST_LOGGED_SYMPTOM')
export const setLastTimeSymptomModalShown = createAction<Instant>(
  'SET_LAST_TIME_SYMPTOM_MODAL_SHOWN',
)
export const setSymptomModalValue =
  createAction<LogState['symptomModal']['grade']>('SET_SYMPTOM_MODAL_VALUE')

export const setLastTimeFeelingModalShown = createAction<Instant>(
  'SET_LAST_TIME_FEELING_MODAL_SHOWN',
)
export const setFeelingModalValue = createAction<number>('SET_FEELING_MODAL_VALUE')
export const setHasLoggedFeelingModal = createAction('SET_HAS_LOGGED_FEELING_MODAL')

export const setLastLog = createAction<Instant>('SET_LAST_LOG')
export const setShouldNotAskToShowSleepCourse = createAction<string | number>(
  'SET_SHOULD_NOT_ASK_TO_SHOW_SLEEP_COURSE',
)
export const setNextAdvice = createAction('SET_NEXT_ADVICE')
