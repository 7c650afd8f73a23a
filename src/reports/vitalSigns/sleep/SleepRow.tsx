import { formatLogTime } from '@/tracking/log/logDates'
import type { Figure, LogEntry } from '@/tracking/log/types'
import { calculateSleepTime } from '@/tracking/vitalSigns/sleep/night'
import { ReportRow, RowValue, TimedLabel } from '../../components/ReportRow'
import { reportedSleepQuality } from '../../sleepQuality'

export function SleepQuality({ feeling }: { feeling?: Figure | null }) {
  const { text, color } = reportedSleepQuality(feeling)
  return (
    <RowValue
      translationKey="app.reports.sleepDetails.itemValue"
      options={{ value: text }}
      color={color}
    />
  )
}

/** When a sleep ended, how long it lasted and how it felt to wake. */
export function SleepRow({ log }: { log: LogEntry }) {
  const duration = calculateSleepTime([log])
  return (
    <ReportRow
      label={<TimedLabel time={formatLogTime(log.date)} text={duration} />}
      testID={`sleep-${duration}-${log.data.wakeupFeeling}`}
    >
      <SleepQuality feeling={log.data.wakeupFeeling} />
    </ReportRow>
  )
}
