import type { CalendarDate } from '@/core/time/dates'
import type { LogData, LogEntry } from '@/tracking/log/types'
import type { DailyAnswer, Read, ReportAppointment, ReportDose } from '../answers'

/** A medication's like doses of a day, of which `loggedAmount` were taken. */
export type DailyMedication = Omit<ReportDose, 'status'> & { total: number; loggedAmount: number }

export type DailyActivity = {
  logId: string
  logType: string
  logTypeName: string
  data: Pick<LogData, 'value' | 'durationMins'>
}

export type DayLists = {
  feeling: LogEntry[]
  symptoms: LogEntry[]
  temperature: LogEntry[]
  weight: LogEntry[]
  medications: DailyMedication[]
  activities: DailyActivity[]
  appointments: ReportAppointment[]
  sleep: LogEntry[]
  bloodPressures: LogEntry[]
}

export type SectionKey = keyof DayLists

export type SelectedDay = {
  date: CalendarDate | null
  values: DayLists
  averageFeeling: number | null
  logsOrder: SectionKey[]
  /** What may only seem to be empty. */
  unread: Read<DailyAnswer>['unread']
}
