/*
 * Renders the temperature, weight, sleep and blood pressure cards of the daily report. Each card
 * selects its logs and passes them to the shared section, along with the name of the answer's list
 * they came from, by which the section tells an unread list from an empty one. Rows that depend on
 * the user's settings read them from the store themselves.
 */
import { useSelector } from 'react-redux'

import { getSelectedTemperatureUnit, getSelectedWeightUnit } from '@/accounts/user/selectors'
import { formatShortDate } from '@/core/time/formats'
import { readLogTime } from '@/core/time/logTime'
import { getSelectedTerritory } from '@/i18n/selectors'
import { formatLogTime } from '@/tracking/log/logDates'
import type { LogEntry } from '@/tracking/log/types'
import { convertTemperature } from '@/tracking/vitalSigns/temperature/conversion'
import { getTextColorByValue } from '@/tracking/vitalSigns/temperature/normalRange'
import { getWeightLabel } from '@/tracking/vitalSigns/weight/conversion'
import { appColors } from '@/ui/theme/colors'
import { ReportRow, RowValue, TimedLabel } from '../../components/ReportRow'
import {
  bloodPressureTestID,
  BloodPressureValue,
} from '../../vitalSigns/bloodPressure/BloodPressureValue'
import { SleepRow } from '../../vitalSigns/sleep/SleepRow'
import {
  getSelectedDayBloodPressure,
  getSelectedDaySleep,
  getSelectedDayTemperature,
  getSelectedDayWeight,
} from '../selectors'
import { Section } from './Section'

function TemperatureRow({ date, data: { value = '', unit } }: LogEntry) {
  const shown = useSelector(getSelectedTemperatureUnit)
  // The colour is judged from the value and unit as logged, before conversion, so it does not
  // change with the unit the user has chosen.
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

/**
 * The row is rendered as an element because it uses a hook. Called as a plain function, it would
 * run that hook inside the section, whose number of hooks would then change with the number of
 * logs.
 */
export const DailyReportTemperature = () => (
  <Section
    title="app.reports.dailyReportTemperature.title"
    emptyText="app.reports.dailyReportTemperature.empty"
    from={['temperatures']}
    items={useSelector(getSelectedDayTemperature)}
    renderRow={(log) => <TemperatureRow {...log} />}
  />
)

/**
 * The test ID holds the value as logged, while the text shows it in the user's unit. With no
 * colour given, the text takes the default of the row value.
 */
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
    from={['weights']}
    items={useSelector(getSelectedDayWeight)}
    renderRow={(log) => <WeightRow {...log} />}
  />
)

/**
 * The sleep row is shared with the vital signs reports and takes the log whole, not spread into
 * props.
 */
export const DailyReportSleep = () => (
  <Section
    title="app.reports.dailyReportSleep.title"
    emptyText="app.reports.dailyReportSleep.empty"
    from={['sleep']}
    items={useSelector(getSelectedDaySleep)}
    renderRow={(log) => <SleepRow log={log} />}
  />
)

/**
 * Unlike the other rows here, this one puts the date first, written for the user's territory, and
 * the time of day beside it. The log is kept whole because both the test ID and the value
 * component need it.
 */
function BloodPressureRow({ log }: { log: LogEntry }) {
  const day = formatShortDate(readLogTime(log.date), useSelector(getSelectedTerritory))
  return (
    <ReportRow
      label={<TimedLabel time={day} text={formatLogTime(log.date)} />}
      testID={bloodPressureTestID(log)}
    >
      <BloodPressureValue log={log} />
    </ReportRow>
  )
}

export const DailyReportBloodPressure = () => (
  <Section
    title="app.reports.dailyReportBloodPressure.title"
    emptyText="app.reports.dailyReportBloodPressure.empty"
    from={['bloodPressures']}
    items={useSelector(getSelectedDayBloodPressure)}
    renderRow={(log) => <BloodPressureRow log={log} />}
  />
)
