import { createReducer, original } from '@reduxjs/toolkit'

import type { ActionOf } from '@/core/effects/steps'
import { endOfLatestRun, endOfRun, runEndedBy } from '@/core/requests/runs'
import { formatCalendarDate } from '@/core/time/dates'
import { initialState } from '../initialState'
import { patchUpdateScheduleRequest } from '../timezone/requests'
import type { MyCareState } from '../types'
import { scheduleFetchIsSlow, setSelectedScheduleDate } from './actions'
import { daysToKeep, withAnswer } from './answers'
import { formatScheduleEvents } from './items'
import {
  getMedicationHowToTakeMethodsRequest,
  getMedicationSkipReasonRequest,
  getScheduleEventsRequest,
} from './requests'

const toLabel = ({ key, value }: { key: string; value: string }) => ({ id: key, value })

type ScheduleAnswer = ActionOf<typeof getScheduleEventsRequest.succeeded>

function takeAnswer(state: MyCareState, { payload, response }: ScheduleAnswer) {
  const { schedule, scheduleRuns, medicationHowToTakeMethods } = original(state)!
  if (payload.run <= scheduleRuns.beforeLog) return
  const constants = { medicationHowToTakeMethods }
  const { events, shown } = withAnswer(
    { events: schedule.events, shown: scheduleRuns.shown },
    { ...payload, events: formatScheduleEvents({ ...response.data, constants }) },
    daysToKeep(schedule.selectedDate, formatCalendarDate(Date.now())),
  )
  state.schedule.events = events
  state.scheduleRuns.shown = shown
}

export const eventsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setSelectedScheduleDate, ({ schedule }, { payload }) => {
      // The day that the user has chosen stays chosen when the app leads to it.
      if (payload.isOnlyShown && payload.selectedDate === schedule.selectedDate) return
      schedule.selectedDate = payload.selectedDate
      schedule.isOnlyShown = payload.isOnlyShown
    })
    .addCase(getScheduleEventsRequest, ({ schedule, scheduleRuns }, { payload }) => {
      scheduleRuns.latest = payload.run
      if (payload.setIsLoadingFlag) schedule.loading = true
    })
    .addCase(scheduleFetchIsSlow, ({ scheduleRuns }, { payload }) => {
      scheduleRuns.slow.push(payload)
    })
    .addCase(getScheduleEventsRequest.succeeded, takeAnswer)
    .addCase(getMedicationHowToTakeMethodsRequest.succeeded, (state, { response }) => {
      state.medicationHowToTakeMethods = response.data.howToTake.map(toLabel)
    })
    .addCase(getMedicationSkipReasonRequest.succeeded, (state, { response }) => {
      state.medicationSkipReason = response.data.map(toLabel)
    })
    .addCase(patchUpdateScheduleRequest.succeeded, (state, { response }) => {
      state.tzChangeMissedMedications = response.data.medicationEvents ?? []
    })
    .addMatcher(endOfRun(getScheduleEventsRequest).match, ({ scheduleRuns }, end) => {
      const ended = runEndedBy(end) as ReturnType<typeof getScheduleEventsRequest>
      scheduleRuns.slow = scheduleRuns.slow.filter(({ run }) => run !== ended.payload.run)
    })
    .addMatcher(endOfLatestRun(getScheduleEventsRequest).match, ({ schedule }) => {
      schedule.loading = false
    }),
)
