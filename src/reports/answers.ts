import type { WeightUnitId } from '@/accounts/user/units'
import type { CalendarDate } from '@/core/time/dates'
import type { Appointment, EventStatus } from '@/schedule/carePlan/types'
import type { BloodPressureData, Figure, LogEntry, LogType } from '@/tracking/log/types'

/** One symptom over the period: `grade` is its worst, `count` how often it was logged. */
export type ReportSymptom = {
  log: Omit<LogType, 'logTypeId'> & { logTypeId: number | null }
  items: LogEntry[]
  grade?: number | null
  count: number | null
}

/** Minutes of an activity, or steps of one source. */
export type ActivityTotal = { log: Pick<LogType, 'identifier' | 'name'>; total: Figure }
export type ReportActivity = ActivityTotal & { count: number | null }
type StepsTotal = { dailyAvg: Figure | null; total: Figure | null }

export type ReportDay<Log = LogEntry> = { date: CalendarDate; count: number; items: Log[] }

export type ShownMedication = {
  name: string
  dosage?: Figure | null
  dosageUnit?: string | null
  frequency: string
}

export type ReportMedication = ShownMedication & {
  taken?: number | null
  skipped?: number | null
  missed?: number | null
  total: number | null
}

/**
 * `total`, `taken` and `skipped` count scheduled doses; `adherence` is a percentage. What the backend
 * leaves out is 0, and null is what could not be read.
 */
export type AdherenceFigures = Record<
  'taken' | 'total' | 'asNeeded' | 'adherence' | 'skipped',
  number | null
>

export type LogGroup = { items: LogEntry[] }

/** Of each vital sign only the first group counts. */
export type PeriodAnswer = {
  symptoms: ReportSymptom[]
  activities: ReportActivity[]
  steps: ActivityTotal[]
  stepsTotal: Partial<StepsTotal> | null
  days: ReportDay[]
  /** `avg` is in the user's unit; each log names its own. */
  temperatures: (LogGroup & { avg: Figure | null })[]
  weights: (LogGroup & { avg: Figure | null; unit: WeightUnitId })[]
  sleep: (LogGroup & { avgScore: Figure | null; avgSleepDuration: Figure | null })[]
  bloodPressures: (LogGroup & { avg: BloodPressureData | null })[]
  medicationAdherence: Partial<AdherenceFigures & { medications: ReportMedication[] }> | null
}

export type ReportDose = {
  medication?: { externalId?: string | number | null }
  displayMedication?: ShownMedication | null
  status: EventStatus
}

export type ReportAppointment = Pick<Appointment, 'appointmentId' | 'startDate' | 'appointmentType'>

export type DailyAnswer = Record<
  'feelings' | 'symptoms' | 'temperatures' | 'weights' | 'sleep' | 'bloodPressures',
  LogGroup[]
> & {
  medicationEvents: ReportDose[]
  appointments: ReportAppointment[]
  activities: ActivityTotal[]
  steps: ActivityTotal[]
}

/** An answer as it was read. A list of which nothing could be read is empty in it, and named here. */
export type Read<Answer> = Answer & { unread: (keyof Answer)[] }

export const emptyPeriodAnswer: Read<PeriodAnswer> = {
  symptoms: [],
  activities: [],
  steps: [],
  stepsTotal: null,
  days: [],
  temperatures: [],
  weights: [],
  sleep: [],
  bloodPressures: [],
  medicationAdherence: null,
  unread: [],
}

export const emptyDailyAnswer: Read<DailyAnswer> = {
  feelings: [],
  symptoms: [],
  temperatures: [],
  weights: [],
  sleep: [],
  bloodPressures: [],
  medicationEvents: [],
  appointments: [],
  activities: [],
  steps: [],
  unread: [],
}
