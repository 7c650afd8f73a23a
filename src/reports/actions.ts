import { createAction } from '@reduxjs/toolkit'

import { toInstant } from '@/core/time/instants'
import type { Instant } from '@/core/time/instants'
import type { ReportSymptom } from './answers'

export const setReportsStartDate = createAction<Instant>('SET_REPORTS_START_DATE')
export const setReportsEndDate = createAction<Instant>('SET_REPORTS_END_DATE')

/** The period becomes today and so many days before it, and the reports count as visited. */
export const resetReportsSelectedPeriod = createAction(
  'RESET_REPORTS_SELECTED_PERIOD',
  (days: number) => ({ payload: days, meta: { now: toInstant(Date.now()) } }),
)

export const setSelectedReportSymptom = createAction<ReportSymptom>('SET_SELECTED_REPORT_SYMPTOM')
/** The day that was pressed no longer opens: the user is on the way elsewhere. */
export const callOffRequestedDay = createAction('CALL_OFF_REQUESTED_DAY')
export const resetSelectedReportDate = createAction('RESET_SELECTED_REPORT_DATE')

export const checkReportsSummaryNotification = createAction('CHECK_REPORTS_SUMMARY_NOTIFICATION')
export const setIsReportsSummaryNotificationVisible = createAction<boolean>(
  'SET_IS_REPORTS_SUMMARY_NOTIFICATION_VISIBLE',
)
