import { listOf } from '@/core/reading/readers'
import { defineRequest } from '@/core/requests/defineRequest'
import type { RequestDescriptor } from '@/core/requests/types'
import { api } from '@/core/requests/url'
import { addDays, formatCalendarDate } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { endOfLogDay, startOfLogDay } from '@/core/time/logTime'
import { phoneStepsKey } from './phoneSteps'
import { aFavouriteType, aLogEntry, aLogType, aSavedLog } from './readers'
import { STEPS_TYPES_IDS } from './steps'
import type { FavouriteLogType, LogClass, LogEntry, LogType, SavedLog } from './types'

/** What is fetched once the types are there. */
type FollowUps = {
  fetchLogs?: boolean
  fetchRecentSymptoms?: boolean
  fetchRecentActivities?: boolean
}

export const getLogTypesRequest = defineRequest<FollowUps | void, LogType[]>(
  'GET_LOG_TYPES_REQUEST',
  () => ({ method: 'get', url: api`api/v1/logs/types` }),
  { reads: listOf(aLogType) },
)

export const getRecentSymptomsListRequest = defineRequest<void, LogType[]>(
  'GET_RECENT_SYMPTOMS_LIST_REQUEST',
  () => ({ method: 'get', url: api`api/v1/current/logs/recent-symptoms` }),
  { reads: listOf(aLogType) },
)

export const getRecentActivityListRequest = defineRequest<void, LogType[]>(
  'GET_RECENT_ACTIVITY_LIST_REQUEST',
  () => ({ method: 'get', url: api`api/v1/current/logs/recent-types` }),
  { reads: listOf(aLogType) },
)

/** Both are included. */
type Days = { startDate: CalendarDate; endDate: CalendarDate }
export type LogsQuery = Days

const logsOf = ({ startDate, endDate }: Days, logType?: string): RequestDescriptor => ({
  method: 'get',
  url: api`api/v1/current/logs`,
  params: {
    logType,
    startDate: startOfLogDay(startDate),
    endDate: startOfLogDay(addDays(endDate, 1)),
  },
})

export const getLogsRequest = defineRequest<LogsQuery, LogEntry[]>(
  'GET_LOGS_REQUEST',
  (days) => logsOf(days),
  { reads: listOf(aLogEntry), isWaitedFor: true },
)

/** Today's logs, whichever day the daily log shows. */
export const getCurrentLogsRequest = defineRequest<void, LogEntry[]>(
  'GET_CURRENT_LOGS_REQUEST',
  () => {
    const today = formatCalendarDate(Date.now())
    return {
      method: 'get',
      url: api`api/v1/current/logs`,
      params: { startDate: startOfLogDay(today), endDate: endOfLogDay(today) },
    }
  },
  { reads: listOf(aLogEntry) },
)

/** What the steps sync compares with the phone. Its failure says nothing of the day on show. */
export const getPhoneStepsLogsRequest = defineRequest<Days, LogEntry[]>(
  'GET_PHONE_STEPS_LOGS_REQUEST',
  (days) => logsOf(days, STEPS_TYPES_IDS[phoneStepsKey]),
  { reads: listOf(aLogEntry) },
)

/** Saves a log as it is, to hear what the programmes have to say of it. */
export const confirmLogRequest = defineRequest<Pick<LogEntry, 'logId' | 'data' | 'date'>, SavedLog>(
  'CONFIRM_LOG_REQUEST',
  ({ logId, data, date }) => ({
    method: 'patch',
    url: api`api/v1/logs/${logId}`,
    data: { data, date },
  }),
  { reads: aSavedLog },
)

export const deleteLogRequest = defineRequest<{ logId: number }, object>(
  'DELETE_LOG_REQUEST',
  ({ logId }) => ({ method: 'delete', url: api`api/v1/logs/${logId}` }),
  { failureTexts: { 404: 'shownByScreen' } },
)

export const getFavouriteLogTypesRequest = defineRequest<
  { logClass: LogClass },
  FavouriteLogType[]
>(
  'GET_FAVOURITE_LOG_TYPES_REQUEST',
  ({ logClass }) => ({
    method: 'get',
    url: api`api/v1/logs/favourite?logClass=${logClass}&favouriteType=ALL`,
  }),
  { reads: listOf(aFavouriteType) },
)

type Favourite = { logClass: LogClass; identifier: string }

const favouriteChange = ({ logClass, identifier }: Favourite): RequestDescriptor => ({
  url: api`api/v1/logs/favourite?logClass=${logClass}&identifier=${identifier}`,
  data: { logClass, identifier },
})

export const submitFavouriteLogTypeRequest = defineRequest<Favourite, object>(
  'SUBMIT_FAVOURITE_LOG_TYPE_REQUEST',
  (favourite) => ({ method: 'post', ...favouriteChange(favourite) }),
)

export const deleteFavouriteLogTypeRequest = defineRequest<Favourite, object>(
  'DELETE_FAVOURITE_LOG_TYPE_REQUEST',
  (favourite) => ({ method: 'delete', ...favouriteChange(favourite) }),
)

export const authorizeFitBitRequest = defineRequest<{ code: string }, object>(
  'AUTHORIZE_FIT_BIT_REQUEST',
  ({ code }) => ({ method: 'post', url: api`api/v1/integrations/fitbit/token`, data: { code } }),
  // A modal tells of it, whose buttons the toast would cover.
  { failureText: 'shownByScreen' },
)

export const fetchDataFromFitBitRequest = defineRequest<void, object>(
  'FETCH_DATA_FROM_FIT_BIT_REQUEST',
  () => ({ method: 'post', url: api`api/v1/integrations/fitbit/log-data` }),
)
