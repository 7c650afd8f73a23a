import type { MedicationFormValues } from '../../carePlan/types'
import type { ScheduleEvent } from '../../events/types'
import { initialValuesOf } from './initialValues'
import { nextDoseDay } from './nextDoseDay'

/** What decides when a medication's doses are due for the user. */
export type Surroundings = { zone: string; events: ScheduleEvent[] }

export type OpenedMedication = ReturnType<typeof openMedication>

/** A medication as its form shows it. */
export function openMedication(
  medication: MedicationFormValues,
  { zone, events }: Surroundings,
  now: Date,
) {
  const initialValues = initialValuesOf(medication, {
    zone,
    now,
    nextDoseDay: nextDoseDay(events, medication.medicationId, now),
  })
  return { medication, initialValues }
}
