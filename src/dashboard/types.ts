import type { Article } from '@/content/articles/types'
import type { Instant } from '@/core/time/instants'
import type { DailyLogClass, LogEntry } from '@/tracking/log/types'

export type LogsByClass = Record<DailyLogClass, LogEntry[]>

export type DashboardState = {
  topArticles: Article[]
  /** Those of the day on which they were last fetched, the latest first. */
  logs: LogsByClass
  areLogsFetched: boolean
  dateFirstSeenWeeklyEmails: Instant | null
  weeklyEmailsCardPressed: boolean
}

export type WithDashboard = { dashboard: DashboardState }
