import type { LogTime } from '@/core/time/logTime'
import type { Figure, Grade, LogEntry, LogType } from './types'

/** The picked symptom, or the log that is being edited, with what has been entered so far. */
export type SymptomDraft = Partial<Omit<LogType & LogEntry, 'logTypeId'>> & {
  logTypeId: number | null
  notes?: string
  /** The log that is being edited, as it was last fetched. */
  opened?: Pick<LogEntry, 'data' | 'date'>
}

/** A symptom as it is posted, and as the next day's check-in remembers it. */
export type SymptomRecord = Partial<LogType> & {
  logTypeId: number
  grade: Grade
  /** The grade, in records of earlier versions. */
  value?: number
  notes?: string
  date: LogTime
}

export type ActivityDraft = {
  id: number | null
  title: string
  duration: Figure
  value: Figure
  notes: string
}

export type TemperatureDraft = {
  value: Figure
  notes: string
}

/** A new value for one field of a draft. */
export type FieldChange<Draft> = {
  [Name in keyof Draft]: { fieldName: Name; fieldValue: Draft[Name] }
}[keyof Draft]

export const newSymptomDraft = (): SymptomDraft => ({ logTypeId: null })

export const newActivityDraft = (): ActivityDraft => ({
  id: null,
  title: '',
  duration: 20,
  value: 100,
  notes: '',
})

export const newTemperatureDraft = (): TemperatureDraft => ({ value: '37.0', notes: '' })
