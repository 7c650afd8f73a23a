/*
 * Decides by the calendar and the last visit whether to draw the user to the reports. Both answers
 * need a Friday and an account at least five days old, and the caller passes in the present
 * moment.
 */
import { getUserAccountCreatedDate } from '@/accounts/user/selectors'
import type { WithUser } from '@/accounts/user/types'
import { formatDate } from '@/core/time/dates'
import { elapsed } from '@/core/time/elapsed'
import type { Instant } from '@/core/time/instants'
import type { WithReports } from '../types'

const dayToShowReportsSummaryNotification = 'Friday'
const LEAST_ACCOUNT_AGE_DAYS = 5
const LEAST_DAYS_SINCE_VISIT = 4

type State = WithReports & WithUser

export const getIsReportsSummaryNotificationVisible = ({ reports }: WithReports) =>
  reports.isReportsSummaryNotificationVisible

export const getReportsLastVisitedDate = ({ reports }: WithReports) => reports.lastVisitedDate

/**
 * A missing moment gives false, so "never visited" is not "long ago" and callers must treat it
 * apart.
 */
const liesDaysBack = (moment: Instant | null, days: number, now: number) =>
  !!moment && elapsed('day', moment, now) >= days

const isSummaryDay = (state: State, now: number) =>
  formatDate(now, 'dddd') === dayToShowReportsSummaryNotification &&
  liesDaysBack(getUserAccountCreatedDate(state), LEAST_ACCOUNT_AGE_DAYS, now)

const isVisitLongAgo = (state: State, now: number) =>
  liesDaysBack(getReportsLastVisitedDate(state), LEAST_DAYS_SINCE_VISIT, now)

/** Whether the reports open on the past week, in place of the usual two. */
export const getIsReportsNotificationDotVisible = (state: State, now: number) =>
  isSummaryDay(state, now) && (!getReportsLastVisitedDate(state) || isVisitLongAgo(state, now))

/**
 * Due while the flag is still null. Once it is true or false, only a last visit at least four days
 * back makes the notice due again, and a missing visit does not.
 */
export const getIsSummaryNoticeDue = (state: State, now: number) =>
  isSummaryDay(state, now) &&
  (getIsReportsSummaryNotificationVisible(state) === null || isVisitLongAgo(state, now))
