import { useDispatch, useSelector } from 'react-redux'

import { useTrackedShowing } from '@/core/analytics/useTrackedShowing'
import { closeModal } from '@/core/modals/actions'
import { ConfirmModal } from '@/ui/modal/ConfirmModal'
import { consentToProgramRequest } from '../../requests'
import { getMostRelevantPendingProgram } from '../../selectors'

export function DeclineProgramParticipationModal() {
  useTrackedShowing('DeclineParticipationModal')
  const { programId, code } = useSelector(getMostRelevantPendingProgram) || {}
  const dispatch = useDispatch()

  const close = () => dispatch(closeModal('DECLINE_PROGRAM_PARTICIPATION_MODAL'))
  const decline = () => {
    dispatch(closeModal('SUCCESS_INVITE_CODE_MODAL'))
    close()
    dispatch(consentToProgramRequest({ programId, consentGiven: false, inviteCode: code }))
  }

  return (
    <ConfirmModal
      cancelText="app.onboarding.participationConsent.declineModal.cancel"
      confirmTestID="DeclineButton"
      confirmText="app.onboarding.participationConsent.declineModal.decline"
      description="app.onboarding.participationConsent.declineModal.description"
      isModalVisible
      onClosePress={close}
      onConfirm={decline}
      testID="DeclineProgramParticipationModal"
      title="app.onboarding.participationConsent.declineModal.title"
      titleTypography="h1"
    />
  )
}
