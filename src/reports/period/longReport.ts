import { emptyPeriodAnswer } from '../answers'
import type { ReportsState } from '../types'
import { periodReportOf } from './periodReport'

const MOST_DAYS_STORED = 31

/**
 * A year's report is megabytes, which each change of the slice would write and each start read,
 * for nothing: after a start the reports begin with their usual period.
 */
export const withoutLongReport = (state: ReportsState): ReportsState =>
  state.calendar.length > MOST_DAYS_STORED
    ? { ...state, ...periodReportOf(emptyPeriodAnswer), reportedPeriod: null }
    : state
