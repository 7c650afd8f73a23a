import type { CalendarDate } from '@/core/time/dates'
import type { Instant } from '@/core/time/instants'
import type { LogEntry } from '@/tracking/log/types'
import type { PeriodAnswer, Read, ReportSymptom } from './answers'
import type { SelectedDay } from './daily/types'
import type { PeriodReport } from './period/periodReport'

/** The days of both moments belong to it whole, whatever their times of day. */
export type ReportPeriod = { startDate: Instant; endDate: Instant }

export type MarkedLog = LogEntry & { isDanger?: boolean }
export type MarkedSymptom = ReportSymptom & { isDanger: boolean }

export type ReportsState = ReportPeriod &
  PeriodReport & {
    /** The user has moved a bound of the period: it no longer moves with the days. */
    isPeriodChosen: boolean
    /** The period that the figures are of: not the chosen one until its report has come. */
    reportedPeriod: ReportPeriod | null
    /** What may only seem to be empty in the report. */
    unread: Read<PeriodAnswer>['unread']
    selectedSymptom: ReportSymptom
    selectedDay: SelectedDay
    /** The day pressed last: the only one whose report is wanted. */
    requestedDay: CalendarDate | null
    /** Null until the notice is first due; false, once it was seen, until the user signs out. */
    isReportsSummaryNotificationVisible: boolean | null
    lastVisitedDate: Instant
  }

export type WithReports = { reports: ReportsState }
