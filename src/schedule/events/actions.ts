import { createAction } from '@reduxjs/toolkit'

import { IN_BACKGROUND } from '@/core/requests/steering'
import type { Steering } from '@/core/requests/types'
import { addDays } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import type { Instant } from '@/core/time/instants'
import type { AsNeededLog, DoseGroup, DoseToLog, LogAppointmentRecord, SlowFetch } from './types'
import { daysFrom } from './windows'
import type { Days } from './windows'

const withNow = <Payload>(payload: Payload) => ({ payload, meta: { now: Date.now() } })

type ScheduleFetch = Days &
  Pick<Steering, 'isWaitedFor' | 'failsQuietly'> & { setIsLoadingFlag?: boolean }

/** Fetches all that these days hold. */
export const fetchSchedule = createAction<ScheduleFetch>('FETCH_SCHEDULE')
export const scheduleFetchIsSlow = createAction<SlowFetch>('SCHEDULE_FETCH_IS_SLOW')
/**
 * Brings today's schedule up to date, without the spinner and without a word. With it comes yesterday's:
 * another phone may have logged the dose of a reminder that is still on show.
 */
export const reloadTodaySchedule = () =>
  fetchSchedule({ ...daysFrom(addDays(Date.now(), -1), Date.now()), ...IN_BACKGROUND })
/** Shows a day, and chooses it for what is entered there, unless the app has led to it. */
export const setSelectedScheduleDate = createAction<{
  selectedDate: CalendarDate
  isOnlyShown?: boolean
}>('SET_SELECTED_SCHEDULE_DATE')

/** Logs a dose of an as-needed medication, and first makes its event where it has none. */
export const logAsNeededMedication = createAction<AsNeededLog>('LOG_AS_NEEDED_MEDICATION')

export const setLogMedication = createAction('SET_LOG_MEDICATION', withNow<DoseToLog>)
export const resetLogMedication = createAction('RESET_LOG_MEDICATION')
export const setTakenMedicationTime = createAction<{ takeTime: Instant }>(
  'SET_TAKEN_MEDICATION_TIME',
)
export const setSkipMedicationLogReason = createAction<{ skipReasonType: string | null }>(
  'SET_SKIP_MEDICATION_LOG_REASON',
)
export const setSkipMedicationLogNote = createAction<{ skipReasonNotes: string | null }>(
  'SET_SKIP_MEDICATION_LOG_NOTE',
)

export const setLogMedicationGroup = createAction('SET_LOG_MEDICATION_GROUP', withNow<DoseGroup>)
export const resetLogMedicationGroup = createAction('RESET_LOG_MEDICATION_GROUP')
export const setTakenMedicationGroupTime = createAction<{ takeTime: Instant }>(
  'SET_TAKEN_MEDICATION_GROUP_TIME',
)

export const setLogAppointment = createAction<Partial<LogAppointmentRecord>>('SET_LOG_APPOINTMENT')
export const resetLogAppointment = createAction('RESET_LOG_APPOINTMENT')
