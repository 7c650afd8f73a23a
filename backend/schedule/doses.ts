/*
 * Merges the stored doses of a care plan with planned ones that are worked out afresh on each
 * call. For a medication and a day, the planned doses come from the schedule that held on that
 * day, less those that a stored dose already stands for. The id ties both kinds together, so lists
 * and the lookup of a single dose run through the same derivation and agree.
 */
import { addDays } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { daysBetween } from '@/core/time/days'
import { dayIn, momentIn } from '@/core/time/zones'
import { groupBy } from '@/reports/figures'
import { found } from '@backend/core/refusal'
import { isTakenOn } from './doseDays'
import { asPlannedOn } from './medications'
import { isWithin } from './rules'
import type { CarePlan, Dose, Medication, Span } from './types'

/**
 * The display fields are copied, so a stored dose keeps showing the dosage it had when the
 * medication is edited later.
 */
export function newDose(medicationEventId: string, medication: Medication, date: string): Dose {
  const { medicationId, name, dosage, dosageUnit, howToTake, frequency } = medication
  const displayMedication = { name, dosage, dosageUnit, howToTake, frequency }
  return { medicationEventId, medicationId, date, status: 'SCHEDULED', displayMedication }
}

// A planned dose's id says its medication, day and clock time, so it lasts without being stored.
const idStart = ({ medicationId }: Medication, day: CalendarDate) => `${medicationId}_${day}_`

/**
 * Cuts after the last underscore: "medication-3_2026-06-17_0800" gives "medication-3_2026-06-17_",
 * the same text that idStart builds.
 */
const idStartOf = ({ medicationEventId: id }: Dose) => id.slice(0, id.lastIndexOf('_') + 1)

/** The stored doses of each medication and day, by the start of their ids. */
const loggedIn = ({ doses }: CarePlan) => groupBy([...doses.values()], idStartOf)

function withoutNearest(doses: Dose[], { date }: Dose) {
  const distance = (dose: Dose) => Math.abs(Date.parse(dose.date) - Date.parse(date))
  return [...doses].sort((a, b) => distance(a) - distance(b)).slice(1)
}

/** A dose that was logged before its time was edited stands for the nearest new one: none is due twice. */
function unloggedOn(day: CalendarDate, edited: Medication, logs: Record<string, Dose[]>) {
  // The deletion date is that of the medication as it is now, so a deleted one has no planned
  // doses on past days either.
  const medication = asPlannedOn(day, edited)
  if (medication.dateDeleted || !isTakenOn(day, medication)) return []
  const start = idStart(medication, day)
  const logged = logs[start] ?? []
  // A time of "08:00:00" ends the id as "0800".
  const idAt = (time: string) => start + time.slice(0, 5).replace(':', '')
  const { times } = medication.schedule!
  const open = times
    .filter((time) => !logged.some((dose) => dose.medicationEventId === idAt(time)))
    .map((time) =>
      newDose(
        idAt(time),
        medication,
        momentIn(medication.timezone, `${day}T${time}`).toISOString(),
      ),
    )
  // Each logged dose whose time has left the schedule uses up one open dose. With 08:00 logged and
  // the times changed to 11:00 and 21:00, the 11:00 dose goes and 21:00 stays due.
  return logged
    .filter((dose) => !times.map(idAt).includes(dose.medicationEventId))
    .reduce(withoutNearest, open)
}

export function unloggedDoses(plan: CarePlan, span: Span) {
  const logs = loggedIn(plan)
  return plan.medications
    .flatMap((medication) => {
      // Before an edit its clock may have been that of another zone.
      const first = addDays(dayIn(medication.timezone, span.from), -1)
      // Takes in one day past the end as well; the filter on the span drops what is too much.
      const length = daysBetween(first, dayIn(medication.timezone, span.to)) + 2
      return Array.from({ length }, (_, days) =>
        unloggedOn(addDays(first, days), medication, logs),
      ).flat()
    })
    .filter(({ date }) => isWithin(span, date))
}

/**
 * An as-needed dose counts from when it was taken, others from when they were due.
 */
const timeOf = ({ displayMedication, log, date }: Dose) =>
  displayMedication?.frequency === 'AS_NEEDED' && log ? log.date : date

export const dosesWithin = (plan: CarePlan, span: Span) =>
  [...plan.doses.values()]
    .filter((dose) => isWithin(span, timeOf(dose)))
    .concat(unloggedDoses(plan, span))
    .sort((a, b) => Date.parse(timeOf(a)) - Date.parse(timeOf(b)))

function findPlanned(plan: CarePlan, id: string) {
  // This split holds because the ids from newId have hyphens but no underscore.
  const [medicationId, day] = id.split('_')
  const medication = plan.medications.find((one) => one.medicationId === medicationId)
  if (!medication || !day) return undefined
  return unloggedOn(day as CalendarDate, medication, loggedIn(plan)).find(
    (dose) => dose.medicationEventId === id,
  )
}

export const findDose = (plan: CarePlan, id: string) =>
  found(plan.doses.get(id) ?? findPlanned(plan, id), 'dose')
