import { useDispatch, useSelector } from 'react-redux'

import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { useQueuedModal } from '@/core/modals/useQueuedModal'
import { CustomModal } from '@/ui/modal/CustomModal'
import { newInviteCodeRequest } from '../requests'
import { getCurrentInviteCode, getNewCodeProgress, getOnboardingCodeResponse } from '../selectors'
import { ExpiredCode } from './ExpiredCode'
import { ExpiredInvite } from './ExpiredInvite'
import { IncorrectCode } from './IncorrectCode'

/** Shows why the backend refused an invite code. */
export function ErrorProgramCodeModal() {
  const { codeStatus, remainingAttempts, programName } = useSelector(getOnboardingCodeResponse)
  const currentInviteCode = useSelector(getCurrentInviteCode)
  const progress = useSelector(getNewCodeProgress)
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()
  const { frame, close } = useQueuedModal('ERROR_PROGRAM_CODE_MODAL')

  const dismiss = () => {
    close()
    trackEvent(`${codeStatus}ProgramCodePopupDismissed`)
  }
  const requestNewCode = (email: string) =>
    dispatch(newInviteCodeRequest({ email, currentInviteCode }))

  const isIncorrect = codeStatus === 'codeInvalid' || codeStatus === 'inviteInvalid'
  return (
    <CustomModal {...frame} onClosePress={dismiss} shouldAvoidKeyboard withCloseButton>
      {isIncorrect && <IncorrectCode onDismiss={dismiss} remainingAttempts={!!remainingAttempts} />}
      {codeStatus === 'codeExpired' && (
        <ExpiredCode onDismiss={dismiss} onRequestNewCode={requestNewCode} progress={progress} />
      )}
      {codeStatus === 'inviteExpired' && programName && (
        <ExpiredInvite onDismiss={dismiss} programName={programName} />
      )}
    </CustomModal>
  )
}
