import { createSelector } from '@reduxjs/toolkit'

import { isOvertaken } from '@/core/requests/runs'
import { formatCalendarDate, isPrevDate } from '@/core/time/dates'
import { dailyLogOrder } from './dailyLogOrder'
import type { LogsQuery } from './requests'
import type { Logged, WithLog } from './state'
import type { LogEntry } from './types'

export const getSelectedLogDate = ({ log }: WithLog) => formatCalendarDate(log.selectedDate)
export const getIsPrevDate = (state: WithLog) => isPrevDate(getSelectedLogDate(state))

/** By the time that its answer comes, the day may have been left, or been fetched once more. */
export const isStillWanted = (end: { type: string; payload: LogsQuery }) => (state: WithLog) =>
  !isOvertaken(end) && end.payload.startDate === getSelectedLogDate(state)

export const getSelectedLogTypes = ({ log }: WithLog) => log.selectedLogTypes
export const getSelectedLogTypesList = createSelector([getSelectedLogTypes], (switches) =>
  dailyLogOrder.filter((logClass) => switches[logClass]),
)

const NONE: LogEntry[] = []
const NOTHING_LOGGED: Logged = {
  symptoms: NONE,
  temperature: NONE,
  feeling: NONE,
  activities: NONE,
  weight: NONE,
  sleep: NONE,
  bloodPressure: NONE,
}

export const getLogged = createSelector(
  [({ log }: WithLog) => log.logs.logged],
  (logged): Logged => ({ ...NOTHING_LOGGED, ...logged }),
)
export const getIsDayKnown = ({ log }: WithLog) => log.logs.logged.symptoms !== undefined
export const getLoggedSymptoms = (state: WithLog) => getLogged(state).symptoms
export const getLoggedFeeling = (state: WithLog) => getLogged(state).feeling
export const getLoggedTemperature = (state: WithLog) => getLogged(state).temperature
export const getLoggedWeight = (state: WithLog) => getLogged(state).weight
export const getLoggedSleep = (state: WithLog) => getLogged(state).sleep
export const getLoggedBloodPressure = (state: WithLog) => getLogged(state).bloodPressure
export const getActivities = (state: WithLog) => getLogged(state).activities

export const getAreStepsKnown = ({ log }: WithLog) => log.steps.manualSteps !== undefined
export const getManualSteps = ({ log }: WithLog) => Math.round(log.steps.manualSteps ?? 0)
export const getPlatformServiceSteps = ({ log }: WithLog) =>
  Math.round(log.steps.platformSteps ?? 0)
export const getFitbitSteps = ({ log }: WithLog) => Math.round(log.steps.fitbitSteps ?? 0)

/** A phone and a wristband count the same walks, so only the larger of the two is added. */
export const getAllSteps = (state: WithLog) =>
  getManualSteps(state) + Math.max(getPlatformServiceSteps(state), getFitbitSteps(state))

export const getDatesToLogSteps = ({ log }: WithLog) => log.datesToLogSteps
