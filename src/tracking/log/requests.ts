import { defineRequest } from '@/core/requests/defineRequest'
import { numbered } from '@/core/requests/numbered'
import type { Numbered } from '@/core/requests/numbered'
import type { RequestDescriptor } from '@/core/requests/types'
import { api } from '@/core/requests/url'
import { addDays } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { startOfLogDay } from '@/core/time/logTime'
import type { FavouriteLogType, LogClass, LogEntry, LogType } from './types'

const aList = { isSound: Array.isArray }

/** What is fetched once the types are there. */
type FollowUps = {
  fetchLogs?: boolean
  fetchRecentSymptoms?: boolean
  fetchRecentActivities?: boolean
}

export const getLogTypesRequest = defineRequest<FollowUps | void, LogType[]>(
  'GET_LOG_TYPES_REQUEST',
  () => ({ method: 'get', url: api`api/v1/logs/types` }),
  aList,
)

export const getRecentSymptomsListRequest = defineRequest<void, LogType[]>(
  'GET_RECENT_SYMPTOMS_LIST_REQUEST',
  () => ({ method: 'get', url: api`api/v1/current/logs/recent-symptoms` }),
  aList,
)

export const getRecentActivityListRequest = defineRequest<void, LogType[]>(
  'GET_RECENT_ACTIVITY_LIST_REQUEST',
  () => ({ method: 'get', url: api`api/v1/current/logs/recent-types` }),
  aList,
)

/** Both days are included. */
export type LogsQuery = Numbered & {
  startDate: CalendarDate
  endDate: CalendarDate
  /** The identifier of the only type that is wanted. */
  logType?: string
  /** The answer is for the steps sync, and not for the selected day. */
  findMissingStepsLogDates?: boolean
}

export const getLogsRequest = numbered(
  defineRequest<LogsQuery, LogEntry[]>(
    'GET_LOGS_REQUEST',
    ({ logType, startDate, endDate }) => ({
      method: 'get',
      url: api`api/v1/current/logs`,
      params: {
        logType,
        startDate: startOfLogDay(startDate),
        endDate: startOfLogDay(addDays(endDate, 1)),
      },
    }),
    aList,
  ),
)

export const deleteLogRequest = defineRequest<{ logId: number }, object>(
  'DELETE_LOG_REQUEST',
  ({ logId }) => ({ method: 'delete', url: api`api/v1/logs/${logId}` }),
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
  aList,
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
)

export const fetchDataFromFitBitRequest = defineRequest<void, object>(
  'FETCH_DATA_FROM_FIT_BIT_REQUEST',
  () => ({ method: 'post', url: api`api/v1/integrations/fitbit/log-data` }),
)
