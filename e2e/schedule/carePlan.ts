import { HOUR } from '@/core/time/durations'
import type { Appointment, MedicationRecord } from '@/schedule/carePlan/types'
import type {
  DoseLog,
  MedicationEvent,
  QuestionnaireEvent,
  ScheduleData,
} from '@/schedule/events/types'
import { patients } from '@backend/accounts/patients'
import type { MedicationBody } from '@backend/schedule/medications'
import type { Control } from '@e2e/support/Control'

type NewMedication = Partial<MedicationBody> & { name: string }
type NewAppointment = Partial<Appointment> & Pick<Appointment, 'startDate'>
type NewQuestionnaire = Partial<QuestionnaireEvent> & Pick<QuestionnaireEvent, 'date'>

/** A patient's care plan at the stand-in, to set up and to look into; the empty patient's unless told. */
export function carePlan(control: Control, email = patients.empty.email) {
  const send = (method: string, path: string, body?: unknown) =>
    control.sendAs(email, method, `api/v1/${path}`, body)
  const homeZone = async () => (await control.account(email)).record.timezone

  async function doses(first: string, last = first): Promise<MedicationEvent[]> {
    const window = `startDate=${first}T00:00:00.000Z&endDate=${last}T23:59:59.999Z`
    const schedule: ScheduleData = await send('GET', `current/schedule?${window}`)
    return schedule.medication_events
  }

  const bodyOf = async (medication: NewMedication) => ({
    dosage: '10',
    dosageUnit: 'mg',
    howToTake: 'WITH_FOOD',
    frequency: 'DAILY',
    startDate: '2026-06-01',
    schedule: { times: ['08:00'] },
    timezone: await homeZone(),
    ...medication,
  })

  const addMedication = async (medication: NewMedication): Promise<MedicationRecord> =>
    control.send('POST', `medications/${email}`, await bodyOf(medication))

  const logDose = async (
    { medicationEventId, date }: MedicationEvent,
    log?: Partial<DoseLog> & { logType?: 'SKIPPED' },
  ) =>
    send('POST', `medication-events/${medicationEventId}/log`, {
      date,
      timezone: await homeZone(),
      ...log,
    })

  return {
    /** 10 mg daily at 08:00 from 1 June 2026 in the patient's zone, unless told; entered by then. */
    addMedication,

    /** The same, but the patient enters it only now. */
    enterMedication: async (medication: NewMedication): Promise<MedicationRecord> =>
      send('POST', 'medications', await bodyOf(medication)),

    /** Puts a medication, with the same defaults, in the place of one that was added. */
    replaceMedication: async ({ medicationId }: MedicationRecord, medication: NewMedication) =>
      send('PATCH', `medications/${medicationId}`, await bodyOf(medication)),

    /** A scan of one hour, unless told. */
    addAppointment: (appointment: NewAppointment): Promise<Appointment> =>
      send('POST', 'appointments', {
        appointmentType: 'SCAN',
        endDate: new Date(Date.parse(appointment.startDate) + HOUR).toISOString(),
        ...appointment,
      }),

    /** An EQ-5D that is open for three days, unless told. */
    addQuestionnaire: (event: NewQuestionnaire): Promise<QuestionnaireEvent> =>
      control.send('POST', `questionnaire-events/${email}`, {
        questionnaireUserEventId: `questionnaire-${event.questionnaireType ?? 'EQ5D'}-${event.date.slice(0, 10)}`,
        questionnaireType: 'EQ5D',
        responseWindow: 3,
        logs: [],
        ...event,
      }),

    /** Taken on time, unless told. */
    logDose,

    /** Adds an as-needed medication, of which one dose was taken. */
    takeAsNeeded: async (name: string, date: string) => {
      const medication = { name, frequency: 'AS_NEEDED', schedule: undefined } as const
      const { medicationId } = await addMedication(medication)
      await logDose(await send('POST', 'medication-events', { medicationId, date }))
    },

    /** The doses of a day, or of several, in time order. */
    doses,
    medications: (): Promise<MedicationRecord[]> => send('GET', 'current/medications'),
    appointments: (): Promise<Appointment[]> =>
      send('GET', 'current/appointments?startDate=2020-01-01&endDate=2040-01-01'),
  }
}
