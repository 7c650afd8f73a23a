import type { CalendarDate, DateLike } from '@/core/time/dates'
import type { Instant } from '@/core/time/instants'
import type { Frequency } from '../carePlan/frequencies'
import type { Appointment, EventStatus, MedicationRecord } from '../carePlan/types'
import type { Days } from './windows'

export type DoseLog = {
  /** When the dose was taken or skipped. */
  date: Instant
  timezone?: string | null
  notes?: string | null
  skipReasonType?: string | null
  skipReasonNotes?: string | null
}

/** One dose that is due. */
export type MedicationEvent = {
  medicationEventId: string
  medicationId: string
  date: Instant
  status: EventStatus
  log?: DoseLog | null
  /** As it is now. */
  medication: MedicationRecord
  /** As it was for this dose. */
  displayMedication?: Pick<
    MedicationRecord,
    'name' | 'dosage' | 'dosageUnit' | 'howToTake' | 'frequency'
  >
}

export type QuestionnaireEvent = {
  questionnaireUserEventId: string
  /** The day written in it is the start day, in every zone. */
  date: string
  questionnaireType: string
  /** For how many days it is open. */
  responseWindow: number
  /** The answers to a standard questionnaire. */
  logs?: { logType: string; data: { value: number | string }; date: string }[]
  /** Only a custom questionnaire has this and the next two. */
  questionnaireTypeId?: string
  percentComplete?: number | string
  answers?: object
  dateConsentRevoked?: Instant | null
  projectUuid?: string
  projectName?: string
  projectDescription?: string
  projectImageUrl?: string
  description?: string
  day?: number
  status?: string
  type?: string
  title?: string
}

/** The events of a window of days, as the backend sends them. */
export type ScheduleData = {
  appointments: Appointment[]
  medication_events: MedicationEvent[]
  questionnaire_events: QuestionnaireEvent[]
  custom_questionnaire_events: QuestionnaireEvent[]
}

type Placed = {
  /** Its place in the day's list, in milliseconds. */
  timestamp: number
}

type Described = { title: string; descriptionMain: string; time: Instant; isLogged: boolean }

export type MedicationItem = MedicationEvent &
  Placed &
  Described & { type: 'medication'; descriptionAdditional: string }

export type AppointmentItem = Appointment & Placed & Described & { type: 'appointment' }

export type QuestionnaireItem = Omit<
  QuestionnaireEvent,
  'date' | 'logs' | 'questionnaireUserEventId'
> &
  Placed & {
    type: string
    questionnaireEventId: string
    startDate: CalendarDate
    time?: string
    isCompleted: boolean
    isLogged?: undefined
  }

/** An item of the schedule. A questionnaire may bring a `type` of its own: tell them apart by `kinds`. */
export type ScheduleEvent = MedicationItem | AppointmentItem | QuestionnaireItem

export type SlowFetch = Days & { run: number }

/** The fetches of the schedule are numbered, to tell newer answers from older ones. */
export type ScheduleRuns = {
  latest: number
  /** The last fetch that began before the last log. Answers up to it are ignored, as they may lack it. */
  beforeLog: number
  /** By day, the one whose answer is shown. */
  shown: Partial<Record<string, number>>
  /** Those under way whose answer is long in coming. */
  slow: SlowFetch[]
}

/** An entry of one of the backend's lists of labels. */
export type Label = { id: string; value: string }

/** A schedule item, or an as-needed medication whose dose has no event yet. */
export type DoseToLog = Pick<MedicationItem, 'title' | 'medicationId' | 'medication'> &
  Partial<Pick<MedicationItem, 'status' | 'log' | 'displayMedication'>> & {
    medicationEventId: string | null
    date?: DateLike | null
    timestamp?: DateLike | null
  }

/** The dose on which a modal was opened, and what the user has entered there. */
export type LogMedicationRecord = {
  title: string
  medicationId: string | null
  medicationEventId: string | null
  medication: MedicationRecord | null
  displayMedication?: MedicationEvent['displayMedication']
  status?: EventStatus
  log?: DoseLog | null
  /** When it is due. */
  date: Instant
  /** Nothing until the user picks a time. */
  takeTime: Instant | null
  /** Its day was chosen, or is that of its log: a time that is picked stays on it. */
  keepsDay?: boolean
  skipReasonType?: string | null
  /** Nothing until the user is asked to write one. */
  skipReasonNotes?: string | null
}

/** The doses that are due at one time: all of them are taken, or none. */
export type DoseGroup = { medications: MedicationItem[] }

export type LogMedicationGroupRecord = DoseGroup & {
  /** The time that was proposed as the modal opened, or was picked; for logged doses only the latter. */
  takeTime: Instant | null
}

/** A group as its modal shows it. */
export type DoseGroupInModal = LogMedicationGroupRecord & {
  /** When the first of them is due. */
  date: Instant
  isMedicationGroupLogged: boolean
}

export type LogAppointmentRecord = Partial<Omit<AppointmentItem, 'appointmentId'>> & {
  appointmentId: string | null
  appointmentType: string
  date: Instant
  /** The note as it was when the user began to change it; nothing while it is only read. */
  noteBefore?: string
}

/** An appointment as its modal shows it. */
export type AppointmentInModal = AppointmentItem & Pick<LogAppointmentRecord, 'noteBefore'>

export type AsNeededLog = {
  patchMedicationLog?: boolean
  medicationEventId: string | null
  medicationId: string
  frequency: Frequency
  logDate?: DateLike | null
}
