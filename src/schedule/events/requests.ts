import { either, listOf, orEmpty, record, text, word } from '@/core/reading/readers'
import { defineRequest } from '@/core/requests/defineRequest'
import { api } from '@/core/requests/url'
import type { DateLike } from '@/core/time/dates'
import { toOffsetTime } from '@/core/time/instants'
import type { Frequency } from '../carePlan/frequencies'
import { anAppointment } from '../carePlan/readers'
import type { Appointment } from '../carePlan/types'
import { aDose, aQuestionnaire, theSchedule } from './readers'
import type { MedicationEvent, QuestionnaireEvent, ScheduleData } from './types'
import { windowOnClockOf } from './windows'
import type { Days } from './windows'

type ScheduleWindow = Days & {
  accountZone: string
  /** Tells a newer answer from an older one. */
  run: number
  setIsLoadingFlag?: boolean
}

/** `fetchSchedule` sends it. */
export const getScheduleEventsRequest = defineRequest<ScheduleWindow, ScheduleData>(
  'GET_SCHEDULE_EVENTS_REQUEST',
  ({ accountZone, ...days }) => ({
    method: 'get',
    url: api`api/v1/current/schedule`,
    params: { ...windowOnClockOf(accountZone, days), addOverdueQuestionnaires: true },
  }),
  {
    reads: theSchedule,
    isWaitedFor: true,
  },
)

const eventPaths = {
  medication: 'medication-events',
  appointment: 'appointments',
  questionnaire: 'questionnaire-events',
}

const goneTexts = { 404: 'app.mycare.logMedicationModal.gone' } as const

type EventQuery = {
  eventId: string
  type: keyof typeof eventPaths
  /** The event is opened for logging when it arrives. */
  logEvent?: boolean
}

export const getScheduleEventRequest = defineRequest<
  EventQuery,
  MedicationEvent | Appointment | QuestionnaireEvent
>(
  'GET_SCHEDULE_EVENT_REQUEST',
  ({ type, eventId }) => ({ method: 'get', url: api`api/v1/${eventPaths[type]}/${eventId}` }),
  { reads: either(aDose, either(anAppointment, aQuestionnaire)), failureTexts: goneTexts },
)

type KeyedLabel = { key: string; value: string }

const aLabel = record<KeyedLabel>({ key: word, value: orEmpty(text) })

export const getMedicationHowToTakeMethodsRequest = defineRequest<
  void,
  { howToTake: KeyedLabel[] }
>(
  'GET_MEDICATION_HOW_TO_TAKE_METHODS_REQUEST',
  () => ({
    method: 'get',
    url: api`api/v1/medications/how-to-take`,
  }),
  { reads: record({ howToTake: listOf(aLabel) }) },
)

export const getMedicationSkipReasonRequest = defineRequest<void, KeyedLabel[]>(
  'GET_MEDICATION_SKIP_REASON_REQUEST',
  () => ({ method: 'get', url: api`api/v1/medication-events/skip-reasons` }),
  { reads: listOf(aLabel) },
)

// Another try would log an as-needed dose twice.
const DOSE_IN_DOUBT = 'app.mycare.logMedicationModal.mayBeSaved'

type OneOffDose = { medicationId: string; date: DateLike }

/** Makes an as-needed dose. The user waits for it: as it has no card yet, they might log it again. */
export const createMedicationEventRequest = defineRequest<
  OneOffDose,
  Pick<MedicationEvent, 'medicationEventId'>
>(
  'CREATE_MEDICATION_EVENT_REQUEST',
  ({ medicationId, date }) => ({
    method: 'post',
    url: api`api/v1/medication-events`,
    data: { medicationId, scheduleEventType: 'ONE_OFF', date: toOffsetTime(date) },
  }),
  {
    reads: record({ medicationEventId: word }),
    inHomeZone: true,
    isWaitedFor: true,
    textInDoubt: DOSE_IN_DOUBT,
  },
)

type NewDoseLog = {
  medicationEventId: string
  date: DateLike
  notes: string
  /** The as-needed medication for which the dose was just made. */
  madeFor?: string
  /** The dose has a log already, which is changed. */
  patchMedicationLog?: boolean
  frequency?: Frequency
  logType?: 'SKIPPED'
  skipReasonType?: string | null
  skipReasonNotes?: string | null
}

export const logMedicationRequest = defineRequest<NewDoseLog, object>(
  'LOG_MEDICATION_REQUEST',
  ({
    medicationEventId,
    patchMedicationLog,
    date,
    notes,
    logType,
    skipReasonType,
    skipReasonNotes,
  }) => ({
    method: patchMedicationLog ? 'patch' : 'post',
    url: api`api/v1/medication-events/${medicationEventId}/log`,
    data: { date: toOffsetTime(date), notes, logType, skipReasonType, skipReasonNotes },
  }),
  {
    isAchievement: true,
    inHomeZone: true,
    textInDoubt: DOSE_IN_DOUBT,
    failureTexts: goneTexts,
  },
)

export const unlogMedicationRequest = defineRequest<{ medicationEventId: string }, object>(
  'UNLOG_MEDICATION_REQUEST',
  ({ medicationEventId }) => ({
    method: 'delete',
    url: api`api/v1/medication-events/${medicationEventId}/log`,
  }),
  { failureTexts: goneTexts },
)

const GROUP_CHANGED = 'app.mycare.logMedicationModal.groupChanged'
// The backend's own text, such as "already logged", may be true of only one of the doses.
const groupFailureTexts = { 404: GROUP_CHANGED, 409: GROUP_CHANGED } as const

type NewGroupLog = {
  medicationEvents: { medicationEventId: string; notes: string }[]
  date: DateLike
  patchMedicationBulkLog?: boolean
}

export const logMedicationBulkRequest = defineRequest<NewGroupLog, object>(
  'LOG_MEDICATION_BULK_REQUEST',
  ({ medicationEvents, date, patchMedicationBulkLog }) => ({
    method: patchMedicationBulkLog ? 'patch' : 'post',
    url: api`api/v1/medication-events/log-many`,
    data: { medicationEvents, date: toOffsetTime(date) },
  }),
  { isAchievement: true, inHomeZone: true, failureTexts: groupFailureTexts },
)

export const unlogMedicationBulkRequest = defineRequest<{ medicationEvents: string[] }, object>(
  'UNLOG_MEDICATION_BULK_REQUEST',
  ({ medicationEvents }) => ({
    method: 'delete',
    url: api`api/v1/medication-events/log-many`,
    data: { medicationEvents },
  }),
  { failureTexts: groupFailureTexts },
)

type Attendance = {
  appointmentId: string
  appointmentType: string
  date: DateLike
}

/** Its note stays as it is: another phone may know a newer one. */
export const logAppointmentRequest = defineRequest<Attendance, object>(
  'LOG_APPOINTMENT_REQUEST',
  ({ appointmentId, date }) => ({
    method: 'post',
    url: api`api/v1/appointments/${appointmentId}/log`,
    data: { date: toOffsetTime(date) },
  }),
  { isAchievement: true },
)

export const unlogAppointmentRequest = defineRequest<{ appointmentId: string }, object>(
  'UNLOG_APPOINTMENT_REQUEST',
  ({ appointmentId }) => ({ method: 'delete', url: api`api/v1/appointments/${appointmentId}/log` }),
)

/** All that make, change or remove a log. */
export const logRequests = [
  logMedicationRequest,
  unlogMedicationRequest,
  logMedicationBulkRequest,
  unlogMedicationBulkRequest,
  logAppointmentRequest,
  unlogAppointmentRequest,
]
