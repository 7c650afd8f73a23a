import {
  boolean,
  date,
  listOf,
  number,
  or,
  orEmpty,
  record,
  text,
  word,
} from '@/core/reading/readers'
import type { CalendarDate } from '@/core/time/dates'
import type { Frequency } from './frequencies'
import type {
  Appointment,
  CarePlan,
  Cycle,
  EventStatus,
  MedicationRecord,
  MedicationSearchResult,
} from './types'

type Recurrence = NonNullable<MedicationRecord['recurringSchedule']>
type Times = NonNullable<MedicationRecord['schedule']>

const aCycle = record<Cycle>({ cycleId: word, startDate: date })

const aCarePlan = record<CarePlan>(
  { careplanId: word, type: orEmpty(text) },
  { schedule: record({}, { cycles: listOf(aCycle), startDate: date }) },
)

export const aMedication = record<MedicationRecord>(
  {
    medicationId: word,
    name: orEmpty(text),
    externalId: or(text, null),
    dosage: orEmpty(text),
    dosageUnit: orEmpty(text),
    howToTake: or(text, null),
    frequency: orEmpty<Frequency>(text),
    notes: orEmpty(text),
    startDate: orEmpty<CalendarDate>(date),
    endDate: or(date<CalendarDate>, null),
    timezone: orEmpty(text),
    dateCreated: orEmpty(date),
    dateDeleted: or(date, null),
  },
  {
    schedule: record<Times>(
      { days: or(listOf(number), []), times: or(listOf(word), []) },
      { months: number },
    ),
    recurringSchedule: record<Recurrence>({
      lengthDays: number,
      numberOfCycles: or(number, null),
      cycles: or(listOf(aCycle), []),
    }),
    logged: boolean,
    loggedToday: boolean,
    careplan: or(aCarePlan, null),
  },
)

export const anAppointment = record<Appointment>(
  {
    appointmentId: word,
    appointmentType: orEmpty(text),
    startDate: date,
    status: orEmpty<EventStatus>(text),
  },
  {
    appointmentTypeCustom: text,
    endDate: date,
    contact: text,
    location: text,
    notes: text,
    appointmentQuestions: listOf(word),
    log: record({ date }, { timezone: text }),
  },
)

export const aFoundMedication = record<MedicationSearchResult>(
  { name: word, externalId: word },
  { dateCreated: date },
)
