/*
 * Works out which actions a press on the main button of the dose modal stands for, from the dose's
 * status and the mode it was pressed in. It dispatches nothing itself: the caller sends the
 * returned list in order.
 */
import { setCurrentModal } from '@/core/modals/actions'
import { requestCaledarDateChange } from '../../calendar/actions'
import { logAsNeededMedication, setLogMedication } from '../../events/actions'
import { unlogMedicationRequest } from '../../events/requests'
import { logDose } from '../actions'
import type { Dose, Submission } from './types'

type DoseWithEvent = Dose & { medicationEventId: string }

export const isAsNeeded = ({ medication }: Dose) => medication.frequency === 'AS_NEEDED'

/**
 * An empty id counts as no event, just like a missing one.
 */
const hasEvent = (dose: Dose): dose is DoseWithEvent => !!dose.medicationEventId

/**
 * A logged dose has its log patched; with any other status a new one is made.
 */
const logOf = ({ status, medicationEventId, medication }: DoseWithEvent, date: Date) => ({
  patchMedicationLog: status === 'LOGGED',
  medicationEventId,
  date,
  notes: '',
  frequency: medication.frequency,
})

const skip = (dose: DoseWithEvent, date: Date, skipReasonNotes?: string) =>
  logDose({
    ...logOf(dose, date),
    logType: 'SKIPPED',
    skipReasonType: dose.skipReasonType,
    skipReasonNotes,
  })

/** The modal comes back at once, with the dose open at its due time. */
const unskip = (dose: DoseWithEvent) => [
  unlogMedicationRequest({ medicationEventId: dose.medicationEventId }),
  setLogMedication({
    ...dose,
    medicationId: dose.medication.medicationId,
    status: 'SCHEDULED',
    log: null,
  }),
  setCurrentModal('LOG_MEDICATION_MODAL'),
]

/**
 * The calendar is asked to go to the day of the log, which may differ from the day on view.
 */
const logAsNeeded = ({ status, medicationEventId, medication }: Dose, logDate: Date) => [
  logAsNeededMedication({
    patchMedicationLog: status === 'LOGGED',
    medicationEventId,
    medicationId: medication.medicationId,
    frequency: medication.frequency,
    logDate,
  }),
  requestCaledarDateChange({ date: logDate }),
]

/** What a press on the modal's main button sends, in this order. */
export function actionsOfSubmission(dose: Dose, submission: Submission, date: Date) {
  // Comes first because the steps below need an event id. Without one, the mode of the submission
  // makes no difference.
  if (!hasEvent(dose)) return logAsNeeded(dose, date)

  const { medicationEventId, status } = dose
  const { isSkipMedicationMode, isEditLogMode, skipReasonNotes } = submission
  if (isSkipMedicationMode) {
    // The same button undoes a skip that is already there.
    return status === 'SKIPPED' ? unskip(dose) : [skip(dose, date, skipReasonNotes)]
  }
  // Stands before the as-needed check so that a taken as-needed dose can be undone too. While
  // editing, a logged dose passes on to be patched.
  if (status === 'LOGGED' && !isEditLogMode) return [unlogMedicationRequest({ medicationEventId })]
  if (isAsNeeded(dose)) return logAsNeeded(dose, date)
  return [logDose(logOf(dose, date))]
}
