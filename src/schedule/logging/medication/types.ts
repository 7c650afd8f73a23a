import type { MedicationRecord } from '../../carePlan/types'
import type { LogMedicationRecord } from '../../events/types'

/** The modal's record, once an opener has filled it. */
export type Dose = LogMedicationRecord & { medication: MedicationRecord }

export type Submission = {
  isEditLogMode?: boolean
  isSkipMedicationMode?: boolean
  skipReasonNotes?: string
}
