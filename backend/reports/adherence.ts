import { hasPassed } from '@/core/time/instants'
import type { PeriodAnswer } from '@/reports/answers'
import { groupBy } from '@/reports/figures'
import type { EventStatus } from '@/schedule/carePlan/types'
import { wasDueBeforeEntry } from '@/schedule/events/missed'
import type { MedicationEvent } from '@/schedule/events/types'

/** The medication as it was when the dose was due: it may have been edited since. */
function shownOf({ displayMedication, medication }: MedicationEvent) {
  const { name, dosage, dosageUnit, frequency } = displayMedication ?? medication
  return { name, dosage, dosageUnit, frequency }
}

const isAsNeeded = (dose: MedicationEvent) => shownOf(dose).frequency === 'AS_NEEDED'

function countsOf(doses: MedicationEvent[]) {
  const count = (wanted: EventStatus) => doses.filter(({ status }) => status === wanted).length
  return {
    taken: count('LOGGED'),
    skipped: count('SKIPPED'),
    missed: count('SCHEDULED'),
    total: doses.length,
  }
}

const isMissed = (dose: MedicationEvent, now: Date) =>
  hasPassed(dose.date, now) && !wasDueBeforeEntry(dose)

/** A dose that was taken or skipped counts whenever it was due. */
const counts = (dose: MedicationEvent, now: Date) =>
  isAsNeeded(dose) ? dose.status === 'LOGGED' : dose.status !== 'SCHEDULED' || isMissed(dose, now)

export const dosesThatCount = (doses: MedicationEvent[], now: Date) =>
  doses.filter((dose) => counts(dose, now))

export function adherenceOf(all: MedicationEvent[], now: Date) {
  const doses = dosesThatCount(all, now)
  const { taken, skipped, total } = countsOf(doses.filter((dose) => !isAsNeeded(dose)))
  const groups = groupBy(doses, (dose) => JSON.stringify([dose.medicationId, shownOf(dose)]))
  return {
    medications: Object.values(groups).map((own) => ({ ...shownOf(own[0]), ...countsOf(own) })),
    taken,
    skipped,
    total,
    asNeeded: doses.length - total,
    adherence: total && (100 * taken) / total,
  } satisfies PeriodAnswer['medicationAdherence']
}
