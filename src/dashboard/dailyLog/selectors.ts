/*
 * Builds the cards of the daily log from the store in two memoized steps: logs, chosen classes and
 * day give the entries, then the units of the user give each entry its text. The day is an
 * argument because a memoized selector that read the clock itself would keep yesterday's answer
 * past midnight.
 */
import { createSelector } from '@reduxjs/toolkit'

import { getSelectedTemperatureUnit, getSelectedWeightUnit } from '@/accounts/user/selectors'
import type { CalendarDate } from '@/core/time/dates'
import { getCurrentLocale } from '@/i18n/selectors'
import { getSelectedLogTypesList } from '@/tracking/log/selectors'
import type { WithDashboard } from '../types'
import { currentLogsOf } from './currentLogs'
import { getDailyLogItemText } from './itemText'

const getCompleteLogs = ({ dashboard }: WithDashboard) => dashboard.logs
export const getAreLogsFetched = ({ dashboard }: WithDashboard) => dashboard.areLogsFetched

const getCurrentLogsList = createSelector(
  [getCompleteLogs, getSelectedLogTypesList, (_: unknown, today: CalendarDate) => today],
  currentLogsOf,
)

/** The locale is an input only so that the texts follow a change of language. */
export const getCompleteDailyLogList = createSelector(
  [getCurrentLogsList, getSelectedWeightUnit, getSelectedTemperatureUnit, getCurrentLocale],
  (entries, selectedWeightUnit, selectedTemperatureUnit) =>
    entries.map((entry) => ({
      ...entry,
      text: getDailyLogItemText({ ...entry, selectedWeightUnit, selectedTemperatureUnit }),
    })),
)

/**
 * Taken from the selector's result, so the type follows whatever fields the entries have.
 */
export type DailyLogItem = ReturnType<typeof getCompleteDailyLogList>[number]
