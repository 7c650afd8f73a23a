import { constant, nat } from 'fast-check'

import { MINUTE } from '@/core/time/durations'
import { toInstant } from '@/core/time/instants'
import { getCurrentAsNeededMedications } from '@/schedule/carePlan/selectors'
import {
  setLogMedication,
  setSkipMedicationLogReason,
  setTakenMedicationTime,
} from '@/schedule/events/actions'
import { isOpenDose } from '@/schedule/events/kinds'
import { getDoseInModal } from '@/schedule/events/openModals'
import { logMedicationRequest, unlogMedicationRequest } from '@/schedule/events/requests'
import { defaultTakeTime } from '@/schedule/events/takeTimes'
import type { DoseToLog, MedicationItem } from '@/schedule/events/types'
import { actionsOfSubmission } from '@/schedule/logging/medication/submission'
import type { Submission } from '@/schedule/logging/medication/types'
import { withSecondsOf } from '@/schedule/logging/takenTime'
import type { Patient } from '../patient'
import { dosesShownOn } from '../shown'
import { deed } from './deed'

const TAKEN: Submission = { isEditLogMode: false }

/** What the modal of a dose sends, and the time that it shows. */
function submissionOf({ phone }: Patient, dose: DoseToLog, submission: Submission) {
  phone.dispatch(setLogMedication(dose))
  if (submission.isSkipMedicationMode)
    phone.dispatch(setSkipMedicationLogReason({ skipReasonType: 'ADVISED_BY_CLINICIAN' }))
  if (submission.isEditLogMode)
    phone.dispatch(setTakenMedicationTime({ takeTime: toInstant(Date.now() - 10 * MINUTE) }))
  const shown = getDoseInModal(phone.state)!
  const now = new Date()
  const date = withSecondsOf(now, defaultTakeTime(shown.takeTime, now))
  return { date, actions: actionsOfSubmission(shown, submission, date) }
}

async function takesAsNeeded(patient: Patient) {
  const [medication] = getCurrentAsNeededMedications(patient.phone.state)
  if (!medication) return
  const { medicationId, name: title } = medication
  const dose = { medicationId, title, medication, medicationEventId: null }
  const { date, actions } = submissionOf(patient, dose, TAKEN)
  const says = { medicationId, status: 'LOGGED', log: { date: date.toISOString() } }
  await patient.saves([{ says }], logMedicationRequest.succeeded, ...actions)
}

const onShownDose = (
  isMeant: (dose: MedicationItem) => boolean,
  happens: (patient: Patient, dose: MedicationItem) => Promise<unknown>,
) =>
  deed(nat(2), async (patient, index) => {
    const doses = dosesShownOn(patient.phone).filter(isMeant)
    if (doses.length) await happens(patient, doses[index % doses.length])
  })

async function logs(patient: Patient, dose: MedicationItem, submission: Submission) {
  const { date, actions } = submissionOf(patient, dose, submission)
  const says = {
    status: submission.isSkipMedicationMode ? 'SKIPPED' : 'LOGGED',
    log: { date: date.toISOString() },
  }
  const key = `dose ${dose.medicationEventId}`
  await patient.saves([{ key, says }], logMedicationRequest.succeeded, ...actions)
}

async function takesBack(patient: Patient, dose: MedicationItem) {
  const isSkipMedicationMode = dose.status === 'SKIPPED'
  const { actions } = submissionOf(patient, dose, { isSkipMedicationMode })
  const key = `dose ${dose.medicationEventId}`
  await patient.saves([{ key }], unlogMedicationRequest.succeeded, ...actions)
}

export const doses = {
  takesAsNeeded: deed(constant(undefined), takesAsNeeded),
  takesDose: onShownDose(isOpenDose, (patient, dose) => logs(patient, dose, TAKEN)),
  skipsDose: onShownDose(isOpenDose, (patient, dose) =>
    logs(patient, dose, { isSkipMedicationMode: true }),
  ),
  correctsTime: onShownDose(
    ({ isLogged }) => isLogged,
    (patient, dose) => logs(patient, dose, { isEditLogMode: true }),
  ),
  takesBack: onShownDose((dose) => !isOpenDose(dose), takesBack),
}
