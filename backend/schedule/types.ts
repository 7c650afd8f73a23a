import type { CalendarDate } from '@/core/time/dates'
import type { Appointment, MedicationRecord } from '@/schedule/carePlan/types'
import type { MedicationEvent } from '@/schedule/events/types'

/** The day on which a medication was edited, and how it was before. */
export type Edit = {
  day: CalendarDate
  before: Medication
  /** Its new start was still to come. */
  isPause: boolean
}

export type Medication = Omit<MedicationRecord, 'recurringSchedule'> & {
  treatment?: {
    lengthDays: number
    numberOfCycles: number | null
    /** By how many days a cycle, and so each later one, was moved; by the cycle's place from 0. */
    moves: Record<number, number>
  }
  /** Since a dose was logged, the first first. */
  edits: Edit[]
}

export type Dose = Omit<MedicationEvent, 'medication'>

export type CarePlan = {
  /** The deleted ones too, for their logged doses. */
  medications: Medication[]
  /** Only logged and one-off doses are kept, by their ids; all others follow from the medications. */
  doses: Map<string, Dose>
  appointments: Appointment[]
  idsGiven: number
}

/** From one moment to another, both included, in milliseconds. */
export type Span = { from: number; to: number }
