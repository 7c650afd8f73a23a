/*
 * Defines the request for the logs of the current day. The clock is read inside the function that
 * builds the request, so a call after midnight asks for the new day. Only an array passes as a
 * sound answer.
 */
import { defineRequest } from '@/core/requests/defineRequest'
import { api } from '@/core/requests/url'
import { formatCalendarDate } from '@/core/time/dates'
import { endOfLogDay, startOfLogDay } from '@/core/time/logTime'
import type { LogEntry } from '@/tracking/log/types'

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
  { isSound: Array.isArray },
)
