import { GENERAL_INPUT_ERROR_MESSAGE } from '@/core/errors/messages'
import { listOf, record, word } from '@/core/reading/readers'
import { defineRequest } from '@/core/requests/defineRequest'
import { api } from '@/core/requests/url'
import { formatCalendarDate } from '@/core/time/dates'
import type { DateLike } from '@/core/time/dates'
import type { Instant } from '@/core/time/instants'
import { allAppointmentsWindow } from './appointmentWindows'
import { formatMedicationData } from './formatMedicationData'
import { appointmentInList, medicationInList } from './inList'
import { aFoundMedication, aMedication, anAppointment } from './readers'
import type {
  Appointment,
  EventStatus,
  MedicationEdit,
  MedicationRecord,
  MedicationSearchResult,
  MedicationToAdd,
  SaveOptions,
} from './types'

const aSave = {
  isWaitedFor: true,
  isAchievement: true,
  failureTexts: { 422: GENERAL_INPUT_ERROR_MESSAGE },
} as const

export const getAllMedicationsRequest = defineRequest<void, MedicationRecord[]>(
  'GET_ALL_MEDICATIONS_REQUEST',
  () => ({ method: 'get', url: api`api/v1/current/medications` }),
  { reads: listOf(aMedication) },
)

export const searchMedicationRequest = defineRequest<
  { searchQuery: string },
  MedicationSearchResult[]
>(
  'SEARCH_MEDICATION_REQUEST',
  ({ searchQuery }) => ({
    method: 'get',
    url: api`api/v1/medications-autosuggest`,
    params: { prefix: searchQuery },
  }),
  { reads: listOf(aFoundMedication) },
)

type NewMedication = SaveOptions & {
  medicationData: MedicationToAdd
  isAsNeeded: boolean
  /** On whose clocks its times were typed. */
  timezone: string
}

export const addMedicationRequest = defineRequest<NewMedication, { medicationId?: string }>(
  'ADD_MEDICATION_REQUEST',
  ({ medicationData, timezone }) => ({
    method: 'post',
    url: api`api/v1/medications`,
    data: { ...formatMedicationData(medicationData), timezone },
  }),
  {
    ...aSave,
    reads: record({}, { medicationId: word }),
    trace: { listWith: () => getAllMedicationsRequest(), inList: medicationInList },
  },
)

/** The data name their zone: what is left as it was stays in the zone in which it was set. */
export const editMedicationRequest = defineRequest<MedicationEdit, Partial<MedicationRecord>>(
  'EDIT_MEDICATION_REQUEST',
  ({ medicationId, medicationData }) => ({
    method: 'patch',
    url: api`api/v1/medications/${medicationId}`,
    data: formatMedicationData(medicationData),
  }),
  { ...aSave, reads: aMedication.part },
)

/** The user wanted it gone, and sees that it is. */
const aDeletion = { isWaitedFor: true, failureTexts: { 404: 'shownByScreen' } } as const

type MedicationDeletion = { medicationId: string; isNavigatedFromCyclesList?: boolean }

export const deleteMedicationRequest = defineRequest<MedicationDeletion, object>(
  'DELETE_MEDICATION_REQUEST',
  ({ medicationId }) => ({ method: 'delete', url: api`api/v1/medications/${medicationId}` }),
  aDeletion,
)

type CycleMove = { medicationId: string; cycleId: string; startDate: DateLike }

export const editNextCycleStartDateRequest = defineRequest<CycleMove, object>(
  'EDIT_NEXT_CYCLE_START_DATE_REQUEST',
  ({ medicationId, cycleId, startDate }) => ({
    method: 'patch',
    url: api`api/v1/medications/${medicationId}/cycles/${cycleId}`,
    data: { startDate: formatCalendarDate(startDate) },
  }),
  { isWaitedFor: true },
)

export const getAllAppointmentsRequest = defineRequest<
  { startDate: Instant; endDate: Instant },
  Appointment[]
>(
  'GET_ALL_APPOINTMENTS_REQUEST',
  ({ startDate, endDate }) => ({
    method: 'get',
    url: api`api/v1/current/appointments`,
    params: { startDate, endDate },
  }),
  { reads: listOf(anAppointment) },
)

type AppointmentValues = {
  appointmentType: string
  appointmentTypeCustom: string
  contact: string
  /** Both times as the phone's clock shows them, with its offset. */
  startTime: string
  endTime: string
  location: string
  notes: string
  appointmentQuestions: string[]
}

export const formatAddAppointmentData = (values: Partial<AppointmentValues>) => ({
  appointmentType: values.appointmentType,
  appointmentTypeCustom: values.appointmentTypeCustom,
  contact: values.contact,
  startDate: values.startTime,
  endDate: values.endTime,
  location: values.location,
  notes: values.notes,
  appointmentQuestions: values.appointmentQuestions,
})

type WithId = { appointmentId: string }

export const submitAddAppointmentRequest = defineRequest<AppointmentValues, object>(
  'SUBMIT_ADD_APPOINTMENT_REQUEST',
  (values) => ({
    method: 'post',
    url: api`api/v1/appointments`,
    data: formatAddAppointmentData(values),
  }),
  {
    ...aSave,
    trace: {
      listWith: () => getAllAppointmentsRequest(allAppointmentsWindow(Date.now())),
      inList: appointmentInList,
    },
  },
)

export const editAppointmentRequest = defineRequest<
  WithId & Partial<AppointmentValues>,
  Partial<Appointment>
>(
  'EDIT_APPOINTMENT_REQUEST',
  ({ appointmentId, ...values }) => ({
    method: 'patch',
    url: api`api/v1/appointments/${appointmentId}`,
    data: formatAddAppointmentData(values),
  }),
  { ...aSave, reads: anAppointment.part },
)

export const updateAppointmentEventRequest = defineRequest<
  WithId & { status: EventStatus },
  object
>('UPDATE_APPOINTMENT_EVENT_REQUEST', ({ appointmentId, status }) => ({
  method: 'patch',
  url: api`api/v1/appointments/${appointmentId}`,
  data: { status },
}))

export const deleteAppointmentRequest = defineRequest<WithId, object>(
  'DELETE_APPOINTMENT_REQUEST',
  ({ appointmentId }) => ({ method: 'delete', url: api`api/v1/appointments/${appointmentId}` }),
  aDeletion,
)
