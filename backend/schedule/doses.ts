import { addDays } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { daysBetween } from '@/core/time/days'
import { dayIn, momentIn } from '@/core/time/zones'
import { isTakenOn } from './doseDays'
import { found, isWithin } from './rules'
import type { CarePlan, Dose, Medication, Span } from './types'

export function newDose(medicationEventId: string, medication: Medication, date: string): Dose {
  const { medicationId, name, dosage, dosageUnit, howToTake, frequency } = medication
  const displayMedication = { name, dosage, dosageUnit, howToTake, frequency }
  return { medicationEventId, medicationId, date, status: 'SCHEDULED', displayMedication }
}

// A planned dose's id says its medication, day and clock time, so it lasts without being stored.
const idStart = ({ medicationId }: Medication, day: CalendarDate) => `${medicationId}_${day}_`

function plannedOn(day: CalendarDate, medication: Medication) {
  if (medication.dateDeleted || !isTakenOn(day, medication)) return []
  return medication.schedule!.times.map((time) => {
    const id = idStart(medication, day) + time.slice(0, 5).replace(':', '')
    return newDose(id, medication, momentIn(medication.timezone, `${day}T${time}`).toISOString())
  })
}

function withoutNearest(doses: Dose[], { date }: Dose) {
  const distance = (dose: Dose) => Math.abs(Date.parse(dose.date) - Date.parse(date))
  return [...doses].sort((a, b) => distance(a) - distance(b)).slice(1)
}

/** A dose that was logged before its time was edited stands for the nearest new one: none is due twice. */
function unloggedOn(day: CalendarDate, medication: Medication, plan: CarePlan) {
  const planned = plannedOn(day, medication)
  if (planned.length === 0) return []
  const start = idStart(medication, day)
  const isPlanned = (id: string) => planned.some((dose) => dose.medicationEventId === id)
  const loggedAtOldTimes = [...plan.doses.values()].filter(
    ({ medicationEventId: id }) => id.startsWith(start) && !isPlanned(id),
  )
  return loggedAtOldTimes.reduce(
    withoutNearest,
    planned.filter(({ medicationEventId }) => !plan.doses.has(medicationEventId)),
  )
}

export function unloggedDoses(plan: CarePlan, span: Span) {
  return plan.medications
    .flatMap((medication) => {
      const first = dayIn(medication.timezone, span.from)
      const length = daysBetween(first, dayIn(medication.timezone, span.to)) + 1
      return Array.from({ length }, (_, days) =>
        unloggedOn(addDays(first, days), medication, plan),
      ).flat()
    })
    .filter(({ date }) => isWithin(span, date))
}

const timeOf = ({ displayMedication, log, date }: Dose) =>
  displayMedication?.frequency === 'AS_NEEDED' && log ? log.date : date

export const dosesWithin = (plan: CarePlan, span: Span) =>
  [...plan.doses.values()]
    .filter((dose) => isWithin(span, timeOf(dose)))
    .concat(unloggedDoses(plan, span))
    .sort((a, b) => Date.parse(timeOf(a)) - Date.parse(timeOf(b)))

function findPlanned(plan: CarePlan, id: string) {
  const [medicationId, day] = id.split('_')
  const medication = plan.medications.find((one) => one.medicationId === medicationId)
  if (!medication || !day) return undefined
  return unloggedOn(day as CalendarDate, medication, plan).find(
    (dose) => dose.medicationEventId === id,
  )
}

export const findDose = (plan: CarePlan, id: string) =>
  found(plan.doses.get(id) ?? findPlanned(plan, id), 'dose')
