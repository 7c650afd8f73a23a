import type { Steering } from '@/core/requests/types'
import type { CalendarDate, DateLike } from '@/core/time/dates'
import type { Instant } from '@/core/time/instants'
import type { WallTime } from '@/core/time/wallTime'
import type { CyclicSubtype } from './cycleKinds'
import type { Frequency, TimesPerDay } from './frequencies'
import type { HowOftenId, Interval } from './intervals'

export type Cycle = { cycleId: string; startDate: CalendarDate }

export type CarePlan = {
  careplanId: string
  type: string
  schedule?: { cycles?: Cycle[]; startDate?: string }
}

/** A medication as the backend holds it. */
export type MedicationRecord = {
  medicationId: string
  name: string
  /** Its code in the backend's catalogue. */
  externalId: string | null
  dosage: string
  dosageUnit: string
  howToTake: string | null
  frequency: Frequency
  notes: string
  startDate: CalendarDate
  endDate: CalendarDate | null
  /** An as-needed medication has none. */
  schedule?: {
    /** Weekdays from 0 for Monday, days of the cycle from 0, or the one length of the interval. */
    days: number[]
    /** "HH:mm:ss" on the clocks of `timezone`. */
    times: string[]
    months?: number
  }
  recurringSchedule?: {
    lengthDays: number
    /** Null for a treatment without end. */
    numberOfCycles: number | null
    cycles: Cycle[]
  }
  timezone: string
  logged?: boolean
  loggedToday?: boolean
  dateCreated: Instant
  dateDeleted: Instant | null
  careplan?: CarePlan | null
}

/** A number as the backend gave it, or as the user typed it. */
export type Count = number | string

/** A set of days, by their numbers. */
export type ChosenDays = Record<string, boolean>

export type MedicationFormValues = {
  medicationId: string | null
  name: string | null
  externalId: string | null
  dosage: string
  dosageUnit: string
  howToTake: string | null
  notes: string
  frequency: Frequency | ''
  startDate: string
  endDate: CalendarDate | null
  chosenDays: ChosenDays
  /** On the clocks of `timezone`. */
  times: WallTime[]
  timeFields: number
  howOften: HowOftenId | ''
  /** An interval of the backend's that `howOften` has no choice for. */
  unlistedInterval?: Interval
  daysInACycle: Count
  numberOfCycles: Count | null
  cycles: Cycle[]
  cyclicSubtype?: CyclicSubtype
  daysOn?: Count
  daysOff?: Count
  numberOfDays?: Count
  timezone?: string
  logged?: boolean
  loggedToday?: boolean
}

type Nullable<Fields> = { [Name in keyof Fields]: Fields[Name] | null }

/** What the steps of the wizard have gathered so far. */
export type MedicationToAdd = Nullable<{
  name: string
  externalId?: string
  snomedId: string
  startDate: string
  endDate: number
  dosageUnit: string
  dosage: string
  isCyclic: boolean
  howToTake: string
  frequency: Frequency
  daysInACycle: Count
  numberOfCycles: Count
  chosenDays: ChosenDays
  howOften: HowOftenId
  cyclicSubtype: CyclicSubtype
  dailyNumberOfTimes: TimesPerDay
  dailyNumberOfTimesManual: string
  daysOn: Count
  daysOff: Count
  numberOfDays: Count
  /** "HH:mm" */
  times: string[]
  notes: string
  /** When the first dose of an as-needed medication was taken. */
  time?: Instant
}>

/** The values of either form, as they are saved. */
export type MedicationData = Partial<
  Nullable<
    Omit<MedicationFormValues, 'startDate' | 'endDate' | 'times'> & {
      startDate: DateLike
      endDate: DateLike
      times: DateLike[]
      snomedId: string
      /** The medication is being stopped on its `endDate`. */
      completeMedication: boolean
    }
  >
> & {
  /** The medication whose plan goes back as it came: this version may not know all that it says. */
  untouchedPlan?: Pick<MedicationRecord, 'frequency' | 'schedule' | 'recurringSchedule'>
}

export type SaveOptions = Pick<Steering, 'onEnd'> & { isNavigatedFromCyclesList?: boolean }

export type MedicationEdit = SaveOptions & { medicationId: string; medicationData: MedicationData }

export type MedicationSearchResult = {
  name: string
  externalId: string
  /** When the user added it, if they did. */
  dateCreated?: Instant
}

export type EventStatus = 'SCHEDULED' | 'LOGGED' | 'SKIPPED'

export type Appointment = {
  appointmentId: string
  appointmentType: string
  appointmentTypeCustom?: string | null
  startDate: Instant
  endDate?: Instant | null
  contact?: string | null
  location?: string | null
  notes?: string | null
  appointmentQuestions?: string[] | null
  status: EventStatus
  log?: { date: Instant; timezone?: string }
}

/** What the appointment form starts with: an appointment to edit, or a proposed time. */
export type AppointmentFormData = Partial<Appointment> & {
  careplanId?: string | null
  appointmentType: string
  date: string
  startTime: string
  endTime: string
}

/** The cycle whose start is being moved. */
export type CycleData = { startDate: string; cycleId: string | null; error: string | null }

export type ItemToAdd = 'asRequiredMedication' | 'medication' | 'appointment'

export type CoachMarksState = 'NOT_SET' | 'SHOULD_SHOW' | 'ALREADY_SHOWN'
