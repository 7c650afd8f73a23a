import { useSelector } from 'react-redux'

import { getSelectedTerritory } from '@/accounts/profile/selectors'
import { getSelectedTemperatureUnit, getSelectedWeightUnit } from '@/accounts/user/selectors'
import { readLogTime } from '@/core/time/logTime'
import { formatLogTime } from '@/tracking/log/logDates'
import type { LogEntry } from '@/tracking/log/types'
import { getBloodPressureType } from '@/tracking/vitalSigns/bloodPressure/bloodPressureType'
import { calculateSleepTime } from '@/tracking/vitalSigns/sleep/night'
import { convertTemperature } from '@/tracking/vitalSigns/temperature/conversion'
import { getTextColorByValue } from '@/tracking/vitalSigns/temperature/normalRange'
import { getWeightLabel } from '@/tracking/vitalSigns/weight/conversion'
import { appColors } from '@/ui/theme/colors'
import { ReportRow, RowValue } from '../../components/ReportRow'
import { formatTimeDMMMYYYY } from '../../formatters'
import { reportedSleepQuality } from '../../sleepQuality'
import {
  getSelectedDayBloodPressure,
  getSelectedDaySleep,
  getSelectedDayTemperature,
  getSelectedDayWeight,
} from '../selectors'
import { Section, TimedLabel } from './Section'

function TemperatureRow({ date, data: { value = '', unit } }: LogEntry) {
  const shown = useSelector(getSelectedTemperatureUnit)
  const color = getTextColorByValue(value, unit)
  return (
    <ReportRow
      label={<TimedLabel time={formatLogTime(date)} />}
      testID={`temperature-${value}-${appColors[color]}`}
    >
      <RowValue
        verbatim={`${convertTemperature(value, unit, shown.id)} ${shown.name}`}
        color={color}
      />
    </ReportRow>
  )
}

export const DailyReportTemperature = () => (
  <Section
    title="app.reports.dailyReportTemperature.title"
    emptyText="app.reports.dailyReportTemperature.empty"
    items={useSelector(getSelectedDayTemperature)}
    renderRow={(log) => <TemperatureRow {...log} />}
  />
)

function WeightRow({ date, data: { value = '', unit } }: LogEntry) {
  const shown = useSelector(getSelectedWeightUnit)
  return (
    <ReportRow label={<TimedLabel time={formatLogTime(date)} />} testID={`weight-${value}`}>
      <RowValue verbatim={getWeightLabel(value, unit, shown.id)} />
    </ReportRow>
  )
}

export const DailyReportWeight = () => (
  <Section
    title="app.reports.dailyReportWeight.title"
    emptyText="app.reports.dailyReportWeight.empty"
    items={useSelector(getSelectedDayWeight)}
    renderRow={(log) => <WeightRow {...log} />}
  />
)

function sleepRow({ date, data }: LogEntry) {
  const duration = calculateSleepTime([{ data }])
  const quality = reportedSleepQuality(data.wakeupFeeling)
  return (
    <ReportRow
      label={<TimedLabel time={formatLogTime(date)} text={duration} />}
      testID={`sleep-${duration}-${data.wakeupFeeling}`}
    >
      <RowValue
        translationKey="app.reports.sleepDetails.itemValue"
        options={{ value: quality.text }}
        color={quality.color}
      />
    </ReportRow>
  )
}

export const DailyReportSleep = () => (
  <Section
    title="app.reports.dailyReportSleep.title"
    emptyText="app.reports.dailyReportSleep.empty"
    items={useSelector(getSelectedDaySleep)}
    renderRow={sleepRow}
  />
)

function BloodPressureRow({ date, data: { systolic = '', diastolic = '' } }: LogEntry) {
  const day = formatTimeDMMMYYYY(readLogTime(date), useSelector(getSelectedTerritory))
  return (
    <ReportRow
      label={<TimedLabel time={day} text={formatLogTime(date)} />}
      testID={`bloodPressure-${systolic}/${diastolic}`}
    >
      <RowValue
        translationKey="app.logs.bloodPressureLogsList.itemValue"
        options={{ systolic, diastolic }}
        color={getBloodPressureType(diastolic, systolic) ? 'accent_red_1' : 'primary_purple'}
      />
    </ReportRow>
  )
}

export const DailyReportBloodPressure = () => (
  <Section
    title="app.reports.dailyReportBloodPressure.title"
    emptyText="app.reports.dailyReportBloodPressure.empty"
    items={useSelector(getSelectedDayBloodPressure)}
    renderRow={(log) => <BloodPressureRow {...log} />}
  />
)
