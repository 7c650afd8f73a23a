import type { LogEntry } from '@/tracking/log/types'
import { mean, readFigure } from '../../figures'

/** Of the sleeps that were rated; nothing when none was. */
export function averageWakeupFeeling(logs: LogEntry[]) {
  const feelings = logs.map(({ data }) => readFigure(data.wakeupFeeling)).filter(Number.isFinite)
  return feelings.length > 0 ? mean(feelings) : undefined
}
