import { createSelector } from '@reduxjs/toolkit'

import { isOvertaken } from '@/core/requests/runs'
import { formatCalendarDate, isPrevDate } from '@/core/time/dates'
import { dailyLogOrder } from './dailyLogOrder'
import type { LogsQuery } from './requests'
import type { Logged, WithLog } from './state'
import { addSteps, largerSteps } from './steps'
import type { StepsCount } from './steps'
import type { LogEntry } from './types'

export const getSelectedLogDate = ({ log }: WithLog) => formatCalendarDate(log.selectedDate)
export const getShownLogDate = (state: WithLog) => state.log.shownDate ?? getSelectedLogDate(state)
export const getIsPrevDate = (state: WithLog) => isPrevDate(getSelectedLogDate(state))

/** By the time that its answer comes, the day may have been left, or been fetched once more. */
export const isStillWanted = (end: { type: string; payload: LogsQuery }) => (state: WithLog) =>
  !isOvertaken(end) && end.payload.startDate === getShownLogDate(state)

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

const rounded = (steps: StepsCount) => steps && Math.round(steps)
export const getManualSteps = ({ log }: WithLog) => rounded(log.steps.manualSteps)
export const getPlatformServiceSteps = ({ log }: WithLog) => rounded(log.steps.platformSteps)
export const getFitbitSteps = ({ log }: WithLog) => rounded(log.steps.fitbitSteps)

export const getAllSteps = (state: WithLog) =>
  addSteps(
    getManualSteps(state),
    largerSteps(getPlatformServiceSteps(state), getFitbitSteps(state)),
  )

export const getDatesToLogSteps = ({ log }: WithLog) => log.datesToLogSteps
