import { createReducer } from '@reduxjs/toolkit'

import { markFavourite } from '@/content/articles/favourites'
import { getTopArticlesRequest, setFavouriteArticleRequest } from '@/content/articles/requests'
import { endOfLatestRun, isOvertaken } from '@/core/requests/runs'
import { logUserOut } from '@/core/signIn/actions'
import { dailyLogOrder } from '@/tracking/log/dailyLogOrder'
import { filterLogByClass } from '@/tracking/log/lists'
import { getCurrentLogsRequest } from '@/tracking/log/requests'
import type { LogEntry } from '@/tracking/log/types'
import type { DashboardState, LogsByClass } from './types'
import { setDateFirstSeenWeeklyEmails, setWeeklyEmailsCardPressed } from './weeklyEmails/actions'

const byClass = (logs: LogEntry[]) =>
  Object.fromEntries(
    dailyLogOrder.map((logClass) => [logClass, filterLogByClass(logs, logClass)]),
  ) as LogsByClass

const initialState: DashboardState = {
  topArticles: [],
  logs: byClass([]),
  areLogsFetched: false,
  dateFirstSeenWeeklyEmails: null,
  weeklyEmailsCardPressed: false,
}

export const dashboardReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(getCurrentLogsRequest, (state, { payload }) => {
      if (payload?.isWaitedFor !== false) state.areLogsFetched = false
    })
    .addCase(getCurrentLogsRequest.succeeded, (state, answer) => {
      if (!isOvertaken(answer)) state.logs = byClass(answer.response.data)
    })
    .addCase(getTopArticlesRequest.succeeded, (state, { response }) => {
      state.topArticles = response.data.articles
    })
    .addCase(setFavouriteArticleRequest.succeeded, (state, { payload }) => {
      markFavourite(state.topArticles, payload)
    })
    .addCase(setDateFirstSeenWeeklyEmails, (state, { payload }) => {
      state.dateFirstSeenWeeklyEmails = payload
    })
    .addCase(setWeeklyEmailsCardPressed, (state) => {
      state.weeklyEmailsCardPressed = true
    })
    // The two marks of the weekly e-mails card belong to the phone.
    .addCase(logUserOut, ({ dateFirstSeenWeeklyEmails, weeklyEmailsCardPressed }) => ({
      ...initialState,
      dateFirstSeenWeeklyEmails,
      weeklyEmailsCardPressed,
    }))
    .addMatcher(endOfLatestRun(getCurrentLogsRequest).match, (state) => {
      state.areLogsFetched = true
    }),
)
