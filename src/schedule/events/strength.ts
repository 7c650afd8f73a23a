import type { MedicationRecord } from '../carePlan/types'
import type { MedicationEvent } from './types'

type Strength = Pick<MedicationRecord, 'dosage' | 'dosageUnit'>

/** What was due at this dose. The medication may have been changed since. */
export const strengthOf = ({
  displayMedication,
  medication,
}: Pick<MedicationEvent, 'displayMedication'> & { medication: Strength }): Strength =>
  displayMedication?.dosage ? displayMedication : medication
