import { createReducer } from '@reduxjs/toolkit'

import { isOvertaken } from '@/core/requests/runs'
import { logUserOut } from '@/core/signIn/actions'
import {
  callOffRequestedDay,
  resetReportsSelectedPeriod,
  resetSelectedReportDate,
  setIsReportsSummaryNotificationVisible,
  setReportsEndDate,
  setReportsStartDate,
  setSelectedReportSymptom,
} from './actions'
import { emptyPeriodAnswer } from './answers'
import { dayRecordOf, noDay } from './daily/dayRecord'
import { periodReportOf } from './period/periodReport'
import { hasSameDays, reportPeriod, USUAL_PERIOD_DAYS } from './period/reportPeriod'
import { getDailyReportsRequest, getReportsRequest } from './requests'
import type { ReportsState } from './types'

const everyList = Object.keys(emptyPeriodAnswer) as ReportsState['unread']

// The app may have run for days: a fresh state has the period up to this moment.
const freshState = (): ReportsState => ({
  ...reportPeriod(Date.now(), USUAL_PERIOD_DAYS),
  ...periodReportOf(emptyPeriodAnswer),
  isPeriodChosen: false,
  reportedPeriod: null,
  unread: [],
  selectedSymptom: {
    log: { identifier: '', logClass: 'SYMPTOMS', logTypeId: null, name: '' },
    items: [],
    count: 0,
  },
  selectedDay: noDay,
  requestedDay: null,
  isReportsSummaryNotificationVisible: null,
  lastVisitedDate: '',
})

export const reportsReducer = createReducer(freshState, (builder) =>
  builder
    .addCase(setReportsStartDate, (state, { payload }) => {
      state.startDate = payload
      state.isPeriodChosen = true
    })
    .addCase(setReportsEndDate, (state, { payload }) => {
      state.endDate = payload
      state.isPeriodChosen = true
    })
    .addCase(resetReportsSelectedPeriod, (state, { payload: days, meta: { now } }) => {
      Object.assign(state, reportPeriod(now, days))
      state.isPeriodChosen = false
      state.lastVisitedDate = now
      state.isReportsSummaryNotificationVisible &&= false
    })
    .addCase(getReportsRequest.succeeded, (state, answer) => {
      const { payload, response } = answer
      if (isOvertaken(answer) || !hasSameDays(payload, state)) return
      const report = periodReportOf(response.data)
      // The store would walk through a year's logs to freeze each one, and stops at what is frozen.
      Object.values(report).forEach(Object.freeze)
      Object.assign(state, report)
      state.reportedPeriod = { startDate: payload.startDate, endDate: payload.endDate }
      state.unread = response.data.unread
    })
    // Of the days that were asked for, the kept report does not tell that nothing was logged.
    .addCase(getReportsRequest.failed, (state, answer) => {
      if (!isOvertaken(answer)) state.unread = everyList
    })
    .addCase(setSelectedReportSymptom, (state, { payload }) => {
      state.selectedSymptom = payload
    })
    .addCase(getDailyReportsRequest, (state, { payload }) => {
      state.requestedDay = payload.date
    })
    .addCase(getDailyReportsRequest.succeeded, (state, { payload: { date }, response }) => {
      if (date === state.requestedDay) state.selectedDay = dayRecordOf(date, response.data)
    })
    .addCase(callOffRequestedDay, (state) => {
      state.requestedDay = null
    })
    .addCase(resetSelectedReportDate, (state) => {
      state.selectedDay = noDay
    })
    .addCase(setIsReportsSummaryNotificationVisible, (state, { payload }) => {
      if (state.isReportsSummaryNotificationVisible === false) return
      state.isReportsSummaryNotificationVisible = payload
    })
    .addCase(logUserOut, freshState),
)
