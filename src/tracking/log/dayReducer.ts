import type { ActionReducerMapBuilder } from '@reduxjs/toolkit'

import type { CalendarDate } from '@/core/time/dates'
import * as actions from './actions'
import { filterLogByClass } from './lists'
import { getLogsRequest } from './requests'
import { getShownLogDate, isStillWanted } from './selectors'
import type { LogState } from './state'
import { activitiesOf, getStepsValues } from './steps'
import type { LogEntry } from './types'
import { withNewerLog } from './withNewerLog'

function showLogs(state: LogState, logs: LogEntry[]) {
  state.logs.logged = {
    symptoms: filterLogByClass(logs, 'SYMPTOMS'),
    temperature: filterLogByClass(logs, 'TEMPERATURE'),
    feeling: filterLogByClass(logs, 'FEELING'),
    activities: activitiesOf(logs),
    weight: filterLogByClass(logs, 'WEIGHT'),
    sleep: filterLogByClass(logs, 'SLEEP'),
    bloodPressure: filterLogByClass(logs, 'BLOOD_PRESSURE'),
  }
}

function showDay(state: LogState, day: CalendarDate) {
  // One day's logs must not stand under another while its own are on their way.
  if (day !== getShownLogDate({ log: state })) {
    state.logs.logged = {}
    state.steps = { logTypeIds: state.steps.logTypeIds }
  }
  state.shownDate = day
}

/** The selected day, the shown one with its logs, and what is handed to the steps sync. */
export const addDayCases = (builder: ActionReducerMapBuilder<LogState>) =>
  builder
    .addCase(actions.setSelectedLogDate, (state, { payload: { selectedDate } }) => {
      showDay(state, selectedDate)
      state.selectedDate = selectedDate
    })
    .addCase(actions.setShownLogDate, (state, { payload }) => showDay(state, payload.shownDate))
    .addCase(actions.updateLogs, (state, { payload }) => {
      showLogs(state, payload.data)
      state.logSymptom = withNewerLog(state.logSymptom, payload.data)
      Object.assign(state.steps, getStepsValues(payload.data))
    })
    // If a refresh fails that nobody waited for, the logs on show stay. The steps stay in any case:
    // without them the day would seem to have had none.
    .addCase(getLogsRequest.failed, (state, failure) => {
      const isRefresh = failure.payload.isWaitedFor === false
      if (!isRefresh && isStillWanted(failure)({ log: state })) state.logs.logged = {}
    })
    .addCase(actions.setSelectedLogTypes, (state, { payload }) => {
      state.selectedLogTypes[payload.fieldName] = payload.fieldValue
    })
    .addCase(actions.setDatesToLogSteps, (state, { payload }) => {
      state.datesToLogSteps = payload
    })
    .addCase(actions.resetDatesToLogSteps, (state) => {
      state.datesToLogSteps = null
    })
    .addCase(actions.setStepsToLogError, (state, { payload }) => {
      state.stepsToLog.error = payload.error
    })
    .addCase(actions.resetStepsToLogError, (state) => {
      state.stepsToLog.error = null
    })
