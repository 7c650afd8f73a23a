import type { Route } from '@/core/navigation/routes'
import { defineRequest } from '@/core/requests/defineRequest'
import { api } from '@/core/requests/url'
import { formatCalendarDate } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { endOfLogDay, startOfLogDay } from '@/core/time/logTime'
import type { DailyAnswer, PeriodAnswer, Read } from './answers'
import { aDailyReport, aPeriodReport } from './readers'
import type { ReportPeriod } from './types'

// The export takes its bounds without the last digit and the "Z".
const EXPORT_DATE_LENGTH = 22

const wholeDays = ({ startDate, endDate }: ReportPeriod, length?: number) => ({
  startDate: startOfLogDay(formatCalendarDate(startDate)).slice(0, length),
  endDate: endOfLogDay(formatCalendarDate(endDate)).slice(0, length),
})

export const getReportsRequest = defineRequest<ReportPeriod, Read<PeriodAnswer>>(
  'GET_REPORTS_REQUEST',
  (period) => ({ method: 'get', url: api`api/v1/reports`, params: wholeDays(period) }),
  { reads: aPeriodReport },
)

export const getDailyReportsRequest = defineRequest<
  { date: CalendarDate; redirect?: typeof Route.ReportsDailyReport },
  Read<DailyAnswer>
>(
  'GET_DAILY_REPORTS_REQUEST',
  ({ date }) => ({ method: 'get', url: api`api/v1/reports/${date}` }),
  {
    reads: aDailyReport,
  },
)

export const sendPersonalReportRequest = defineRequest<
  ReportPeriod & { useEmail?: boolean },
  object
>('SEND_PERSONAL_REPORT_REQUEST', ({ useEmail = true, ...period }) => ({
  method: 'post',
  url: api`api/v1/reports/export`,
  params: { email: useEmail, ...wholeDays(period, EXPORT_DATE_LENGTH) },
}))
