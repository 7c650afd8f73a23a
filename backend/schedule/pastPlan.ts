import { addDays } from '@/core/time/dates'
import { MINUTE } from '@/core/time/durations'
import { dayIn, momentIn } from '@/core/time/zones'
import type { Appointment } from '@/schedule/carePlan/types'
import type { Start } from '@backend/core/state'
import { newDose, unloggedDoses } from './doses'
import { addMedication } from './medications'
import type { MedicationBody } from './medications'
import { newId } from './rules'
import type { CarePlan, Dose } from './types'

export const emptyPlan = (): CarePlan => ({
  medications: [],
  doses: new Map(),
  appointments: [],
  idsGiven: 0,
})

/** A patient's days and clock times, counted from the day of the start. */
export function calendarOf({ time, zone }: Start) {
  const day = (days: number) => addDays(dayIn(zone, time), days)
  const at = (days: number, clock: string) => momentIn(zone, `${day(days)}T${clock}`).toISOString()
  return { day, at }
}

/** An appointment so many days from the start; one that is over was attended. */
export const visitsFrom = (start: Start) => {
  const { at } = calendarOf(start)
  return (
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

type Past = {
  days: number
  medications: MedicationBody[]
  /** The days, counted from the start, on which each as-needed medication was needed. */
  neededOn: number[]
  appointments: Omit<Appointment, 'appointmentId'>[]
}

/** A treatment that was followed up to yesterday; today's doses are still to take. */
export function planWithPast(start: Start, past: Past) {
  const { at } = calendarOf(start)
  const plan = emptyPlan()
  const from = Date.parse(at(-past.days, '00:00'))
  const neededDoses = past.medications
    .map((body) => addMedication(plan, body, from))
    .filter(({ frequency }) => frequency === 'AS_NEEDED')
    .flatMap((medication) =>
      past.neededOn.map((days) => newDose(newId(plan, 'dose'), medication, at(days, '13:30'))),
    )
  const plannedDoses = unloggedDoses(plan, { from, to: Date.parse(at(0, '00:00')) - 1 })
  neededDoses.concat(plannedDoses).forEach((dose, place) => logPast(plan, dose, place, start.zone))
  plan.appointments = past.appointments.map((visit) => ({
    ...visit,
    appointmentId: newId(plan, 'appointment'),
  }))
  return plan
}
