import { createSelector } from '@reduxjs/toolkit'

import { getSymptomsMap } from '@/tracking/log/catalogueSelectors'
import { latestFirst } from '@/tracking/log/lists'
import { isDangerous } from '../severity'
import type { MarkedLog, WithReports } from '../types'

const getLists = ({ reports }: WithReports) => reports.selectedDay.values

export const getRequestedDay = ({ reports }: WithReports) => reports.requestedDay
export const getSelectedDay = ({ reports }: WithReports) => reports.selectedDay.date
export const getSelectedDayUnread = ({ reports }: WithReports) => reports.selectedDay.unread
export const getSelectedDayOrder = ({ reports }: WithReports) => reports.selectedDay.logsOrder

export const getSelectedDayFeeling = ({ reports }: WithReports) =>
  reports.selectedDay.averageFeeling
export const getHasSelectedDayFeeling = (state: WithReports) => getLists(state).feeling.length > 0

export const getSelectedDaySymptoms = createSelector(
  [getLists, getSymptomsMap],
  ({ symptoms }, types): MarkedLog[] =>
    latestFirst(symptoms).map((log) => ({ ...log, isDanger: isDangerous(log, types) })),
)

export const getSelectedDayTemperature = (state: WithReports) => getLists(state).temperature
export const getSelectedDayWeight = (state: WithReports) => getLists(state).weight
export const getSelectedDayMedications = (state: WithReports) => getLists(state).medications
export const getSelectedDayActivities = (state: WithReports) => getLists(state).activities
export const getSelectedDayAppointments = (state: WithReports) => getLists(state).appointments
export const getSelectedDaySleep = (state: WithReports) => getLists(state).sleep
export const getSelectedDayBloodPressure = (state: WithReports) => getLists(state).bloodPressures
