/*
 * Connects the modal for a single dose to the store and chooses between the view for taking it and
 * the one for skipping it. A picked time goes into the store and comes back with the dose, while
 * the choice to skip is local state. A submission closes the modal and then dispatches the actions
 * that actionsOfSubmission lists for the dose. The modal can also lead to the form that edits the
 * medication.
 */
import { useEffect, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { closeModal } from '@/core/modals/actions'
import { useClosingUnless } from '@/core/modals/useClosingUnless'
import { globalNavigateIn } from '@/core/navigation/globalNavigation'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import { IN_BACKGROUND } from '@/core/requests/steering'
import { toInstant } from '@/core/time/instants'
import { useCurrentMinute } from '@/core/time/useCurrentMinute'
import {
  resetCurrentCarePlan,
  setEditMedication,
  setSelectedMedication,
} from '../../carePlan/actions'
import { getAllMedicationsRequest } from '../../carePlan/requests'
import { resetLogMedication, setTakenMedicationTime } from '../../events/actions'
import { getDoseInModal, wordsOfDose } from '../../events/openModals'
import { defaultTakeTime } from '../../events/takeTimes'
import { conditionallyLeaveConfigureMedicationFlow } from '../../medicationSetup/leaveGuard/actions'
import { LogModal } from '../components/LogModal'
import { SkipMedication } from '../skip/SkipMedication'
import { momentTaken, momentTakenAsNeeded, withSecondsOf } from '../takenTime'
import { LogMedication } from './LogMedication'
import { actionsOfSubmission, isAsNeeded } from './submission'
import type { Dose, Submission } from './types'

const MODAL = 'LOG_MEDICATION_MODAL'

function DoseModal({ dose }: { dose: Dose }) {
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()
  const { medication, medicationEventId, status, skipReasonType, skipReasonNotes } = dose
  const isSkipped = status === 'SKIPPED'
  // A reason on a dose that is not skipped is left from a skip that was not saved. When
  // onLogFailed opens the modal again, it thus starts on the skip form.
  const [isSkipping, setIsSkipping] = useState(!isSkipped && !!skipReasonType)
  // An empty note counts too: '' is a string, so writing has begun, while a missing note does not
  // count.
  const isBeingWritten = isSkipping && typeof skipReasonNotes === 'string'
  const now = useCurrentMinute()
  // A dose taken now follows the clock while the modal is open; another starts from its own time.
  const takenTime = defaultTakeTime(dose.isTakenNow ? now : dose.takeTime, now)

  useEffect(() => {
    trackEvent('openedLogMedication')
    dispatch(resetCurrentCarePlan())
  }, [dispatch, trackEvent])

  // Leaves the record in the store. After a failed skip, onLogFailed compares its id with that of
  // the request before it opens the modal again.
  const leave = () => dispatch(closeModal(MODAL))
  const close = () => {
    dispatch(resetLogMedication())
    leave()
  }
  const pickTime = (clockTime: string) => {
    // Read at the press, since the outer value is that of the last render.
    const now = Date.now()
    const time = isAsNeeded(dose)
      ? momentTakenAsNeeded(clockTime, { keepsDay: dose.keepsDay, now })
      : momentTaken(clockTime, dose.date, now)
    dispatch(setTakenMedicationTime({ takeTime: toInstant(time) }))
  }
  const submit = (submission: Submission) => {
    // Has to come before the actions: those of an un-skip end by opening this same modal, and
    // closing it afterwards would shut it again.
    leave()
    const date = withSecondsOf(new Date(), takenTime)
    for (const action of actionsOfSubmission(dose, submission, date)) dispatch(action)
    if (!submission.isEditLogMode) return
    trackEvent('editlogMedication', { medicationEventId })
  }
  const openForm = () => {
    const { careplan } = medication
    // Only now, as the modal may lie over a screen that shows another medication.
    dispatch(
      careplan ? setEditMedication({ medication, careplan }) : setSelectedMedication(medication),
    )
    dispatch(getAllMedicationsRequest(IN_BACKGROUND))
    globalNavigateIn(StackNavigatorRoute.Schedule, Route.Medication)
  }
  const editMedication = () => {
    leave()
    trackEvent('clickedOnEditMedication')
    // The form's opening is handed over, not called, so no medication is selected and no screen
    // changes until this action runs it.
    dispatch(conditionallyLeaveConfigureMedicationFlow(openForm))
  }

  return (
    <LogModal
      due={dose.date}
      isBeingWritten={isBeingWritten}
      onClose={close}
      testID="Log"
      words={wordsOfDose(dose)}
    >
      {isSkipped || isSkipping ? (
        <SkipMedication dose={dose} onModalClose={close} onSubmit={submit} />
      ) : (
        <LogMedication
          dose={dose}
          onCancel={leave}
          onEditMedication={editMedication}
          onSubmit={submit}
          onTimeChange={pickTime}
          setSkipLogMode={() => setIsSkipping(true)}
          takenTime={takenTime}
        />
      )}
    </LogModal>
  )
}

export function LogMedicationModalContainer() {
  const dose = useSelector(getDoseInModal)
  useClosingUnless(MODAL, !!dose)
  // A reminder may put another dose into the open modal.
  return dose && <DoseModal key={dose.medicationEventId} dose={dose} />
}
