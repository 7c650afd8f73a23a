import type { LogEntry, LogType, SymptomLevel } from '@/tracking/log/types'
import type { AppColor } from '@/ui/theme/colors'

const bands = [
  { id: 4, start: 76, end: 100 },
  { id: 3, start: 51, end: 75 },
  { id: 2, start: 26, end: 50 },
  { id: 1, start: 0, end: 25 },
  { id: 0, start: 0, end: 0.1 },
] as const

/** The grades of a symptom that has no levels of its own. */
export const defaultSymptomDegrees: SymptomLevel[] = bands.map((band) => ({
  ...band,
  about: '',
  isDanger: false,
}))

export const getTextColorBySeverity = (isDanger?: boolean): AppColor =>
  isDanger ? 'accent_redAlert' : 'primary_plum'

/**
 * By the levels of the log's type. A failed load leaves no types at all, and then the level that
 * the log came with speaks for it: a report must not call the worst grade harmless.
 */
export function isDangerous(log: LogEntry, symptoms: Partial<Record<string, LogType>>) {
  const type = symptoms[log.logType]
  if (!type) return !!log.level?.isDanger && Object.keys(symptoms).length === 0
  return !!type.levels?.some(({ id, isDanger }) => isDanger && id === Number(log.data.grade))
}
