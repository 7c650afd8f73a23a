import { createSelector } from '@reduxjs/toolkit'

import { getSelectedTemperatureUnit } from '@/accounts/user/selectors'
import { formatCalendarDate } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { getSymptomsMap } from '@/tracking/log/catalogueSelectors'
import type { LogEntry } from '@/tracking/log/types'
import type { PeriodAnswer, ReportDay } from './answers'
import { temperaturesIn } from './period/temperatures'
import { isDangerous } from './severity'
import type { MarkedLog, MarkedSymptom, ReportPeriod, WithReports } from './types'

const TOP_SYMPTOMS = 5

const getReportsStartDate = ({ reports }: WithReports) => reports.startDate
export const getReportsEndDate = ({ reports }: WithReports) => reports.endDate
export const getReportPeriod = createSelector(
  [getReportsStartDate, getReportsEndDate],
  (startDate, endDate): ReportPeriod => ({ startDate, endDate }),
)
/** Whether the period ends on another day than today, though nobody chose that. */
export const getIsPeriodOutdated =
  (today: CalendarDate) =>
  ({ reports }: WithReports) =>
    !reports.isPeriodChosen && formatCalendarDate(reports.endDate) !== today
export const getHasReport = ({ reports }: WithReports) => !!reports.reportedPeriod
/** Whether the report holds nothing at all. */
export const getIsReportEmpty = ({ reports }: WithReports) =>
  [reports.calendar, reports.worstSymptomsList, reports.topActivitiesList].every(
    (list) => list.length === 0,
  ) &&
  [reports.temperature, reports.weight, reports.sleep, reports.bloodPressure].every(
    ({ isEmpty }) => isEmpty,
  ) &&
  reports.medications.isEmpty &&
  !reports.stepsTotal.total
/** Whether a list of the report may only seem to be empty. */
export const getIsUnread =
  (list: keyof PeriodAnswer) =>
  ({ reports }: WithReports) =>
    reports.unread.includes(list)
export const getReportedPeriod = (state: WithReports) =>
  state.reports.reportedPeriod ?? getReportPeriod(state)

const gradeOf = ({ data }: LogEntry) => Number(data.grade ?? 0)

export const getWorstSymptoms = createSelector(
  [({ reports }: WithReports) => reports.worstSymptomsList, getSymptomsMap],
  (symptoms, types): MarkedSymptom[] =>
    symptoms.map((symptom) => ({
      ...symptom,
      items: [...symptom.items].sort((one, other) => gradeOf(other) - gradeOf(one)),
      isDanger: symptom.items.some((log) => isDangerous(log, types)),
    })),
)

export const getTopWorstSymptomsLogs = createSelector([getWorstSymptoms], (symptoms) =>
  symptoms.slice(0, TOP_SYMPTOMS),
)

/** The chosen symptom as the newest report has it, so that its figures follow the period. */
export const getSelectedSymptom = createSelector(
  [({ reports }: WithReports) => reports.selectedSymptom.log, getWorstSymptoms],
  (log, symptoms): MarkedSymptom =>
    symptoms.find((symptom) => symptom.log.identifier === log.identifier) ?? {
      log,
      items: [],
      count: 0,
      isDanger: false,
    },
)

export const getCalendarData = createSelector(
  [({ reports }: WithReports) => reports.calendar, getSymptomsMap],
  (days, types): ReportDay<MarkedLog>[] =>
    days.map((day) => ({
      ...day,
      items: day.items.map((log) =>
        log.logClass === 'SYMPTOMS' ? { ...log, isDanger: isDangerous(log, types) } : log,
      ),
    })),
)

/** All is in the user's unit but `allTemperatureLogs`, which are as they were logged. */
export const getTemperatureReportData = createSelector(
  [({ reports }: WithReports) => reports.temperature, getSelectedTemperatureUnit],
  (temperature, unit) => ({
    ...temperature,
    ...temperaturesIn(unit.id, temperature.allTemperatureLogs, temperature.average),
  }),
)

export const getFeelingLogs = ({ reports }: WithReports) => reports.feeling
export const getWeightReportData = ({ reports }: WithReports) => reports.weight
export const getSleepReport = ({ reports }: WithReports) => reports.sleep
export const getBloodPressureReportData = ({ reports }: WithReports) => reports.bloodPressure
export const getMedicationsReportData = ({ reports }: WithReports) => reports.medications
export const getTopActivities = ({ reports }: WithReports) => reports.topActivitiesList
export const getStepsTotal = ({ reports }: WithReports) => reports.stepsTotal
