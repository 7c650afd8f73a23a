import type { Instant } from '@/core/time/instants'
import type { MedicationRecord } from '../../carePlan/types'
import type { LogMedicationRecord } from '../../events/types'

/** A dose as its modal shows it. */
export type Dose = LogMedicationRecord & {
  medication: MedicationRecord
  /** When it was taken or skipped; until then the time that is proposed. */
  takeTime: Instant
  /** It is due at no time, and none was picked: the proposed one follows the clock. */
  isTakenNow: boolean
}

export type Submission = {
  isEditLogMode?: boolean
  isSkipMedicationMode?: boolean
  skipReasonNotes?: string
}
