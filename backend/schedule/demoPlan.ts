import { addDays } from '@/core/time/dates'
import { dayIn, momentIn } from '@/core/time/zones'
import type { Appointment } from '@/schedule/carePlan/types'
import type { Start } from '@backend/core/state'
import { newDose, unloggedDoses } from './doses'
import { addMedication } from './medications'
import type { MedicationBody } from './medications'
import { newId } from './rules'
import type { CarePlan, Dose } from './types'

const MINUTE = 60_000
const DAYS_OF_HISTORY = 110

export const emptyPlan = (): CarePlan => ({
  medications: [],
  doses: new Map(),
  appointments: [],
  idsGiven: 0,
})

/** The demo patient's days and clock times, counted from the day of the start. */
function calendarOf({ time, zone }: Start) {
  const day = (days: number) => addDays(dayIn(zone, time), days)
  const at = (days: number, clock: string) => momentIn(zone, `${day(days)}T${clock}`).toISOString()
  return { day, at }
}

function medicationsOf(start: Start): MedicationBody[] {
  const { day } = calendarOf(start)
  const usual = {
    dosageUnit: 'mg',
    frequency: 'DAILY',
    startDate: day(-DAYS_OF_HISTORY),
    timezone: start.zone,
  } as const
  return [
    {
      ...usual,
      name: 'Omeprazole',
      dosage: '20',
      howToTake: 'BEFORE_FOOD',
      schedule: { times: ['08:00'] },
    },
    {
      ...usual,
      name: 'Colecalciferol',
      dosage: '20',
      dosageUnit: 'micrograms',
      howToTake: 'WITH_FOOD',
      schedule: { times: ['08:00'] },
    },
    {
      ...usual,
      name: 'Capecitabine',
      dosage: '1500',
      howToTake: 'AFTER_FOOD',
      notes: 'Swallow whole with water, within 30 minutes of a meal.',
      frequency: 'CYCLIC',
      startDate: day(-68),
      schedule: {
        days: Array.from({ length: 14 }, (_, place) => place),
        times: ['09:00', '21:00'],
      },
      recurringSchedule: { lengthDays: 21, numberOfCycles: 8 },
      careplan: { careplanId: 'careplan-1', type: 'CHEMOTHERAPY' },
    },
    {
      ...usual,
      name: 'Ondansetron',
      dosage: '8',
      howToTake: 'NOT_APPLICABLE',
      frequency: 'AS_NEEDED',
      startDate: day(-68),
    },
    {
      ...usual,
      name: 'Amoxicillin',
      dosage: '500',
      howToTake: 'NOT_APPLICABLE',
      startDate: day(-40),
      endDate: day(-34),
      schedule: { times: ['07:00', '15:00', '22:00'] },
    },
  ]
}

function appointmentsOf(start: Start) {
  const { at } = calendarOf(start)
  const visit = (
    appointmentType: string,
    days: number,
    hour: number,
    more: Partial<Appointment> = {},
  ) => ({
    appointmentType,
    appointmentTypeCustom: '',
    startDate: at(days, `${hour}:00`),
    endDate: at(days, `${hour}:45`),
    contact: '',
    location: 'Riverside Cancer Centre',
    notes: '',
    appointmentQuestions: [],
    ...(days < 0
      ? { status: 'LOGGED' as const, log: { date: at(days, `${hour}:00`) } }
      : { status: 'SCHEDULED' as const }),
    ...more,
  })
  return [
    visit('SCAN', -75, 11),
    visit('ONCOLOGIST_APPOINTMENT', -28, 14, { contact: 'Dr Anand' }),
    visit('BLOOD_TES', -7, 10),
    visit('BLOOD_TES', 0, 15, { notes: 'Bring the treatment diary.' }),
    visit('NURSE_APPOINTMENT', 2, 11, { contact: 'Grace Whitlock' }),
    visit('ONCOLOGIST_APPOINTMENT', 14, 14, {
      contact: 'Dr Anand',
      notes: 'Ask about the sore hands.',
    }),
  ]
}

/** Nearly every dose was taken, a little late; now and then one was skipped or forgotten. */
function logPast(plan: CarePlan, dose: Dose, place: number, timezone: string) {
  if (place % 23 === 11) return
  const isSkipped = place % 41 === 17
  const date = new Date(Date.parse(dose.date) + ((place * 7) % 25) * MINUTE).toISOString()
  const log = {
    date,
    timezone,
    notes: '',
    skipReasonType: isSkipped ? 'SIDE_EFFECTS' : null,
    skipReasonNotes: null,
  }
  plan.doses.set(dose.medicationEventId, { ...dose, status: isSkipped ? 'SKIPPED' : 'LOGGED', log })
}

/** Months of treatment up to yesterday; today's doses are still to take. */
export function demoPlan(start: Start) {
  const { at } = calendarOf(start)
  const plan = emptyPlan()
  const from = Date.parse(at(-DAYS_OF_HISTORY, '00:00'))
  const medications = medicationsOf(start).map((body) => addMedication(plan, body, from))
  const asNeeded = medications.find(({ frequency }) => frequency === 'AS_NEEDED')!
  const pastDoses = [
    ...[-66, -65, -45, -24, -23, -3].map((days) =>
      newDose(newId(plan, 'dose'), asNeeded, at(days, '13:30')),
    ),
    ...unloggedDoses(plan, { from, to: Date.parse(at(0, '00:00')) - 1 }),
  ]
  pastDoses.forEach((dose, place) => logPast(plan, dose, place, start.zone))
  plan.appointments = appointmentsOf(start).map((visit) => ({
    ...visit,
    appointmentId: newId(plan, 'appointment'),
  }))
  return plan
}
