import { useDispatch } from 'react-redux'

import { closeModal } from '@/core/modals/actions'
import { setCurrentProject } from '../actions'
import { consentToProgramRequest } from '../requests'

/** Gives the consent. The programme becomes the one whose details open afterwards. */
export function useParticipate() {
  const dispatch = useDispatch()
  return (programId: string, inviteCode?: string) => {
    dispatch(closeModal('SUCCESS_INVITE_CODE_MODAL'))
    dispatch(setCurrentProject(programId))
    dispatch(consentToProgramRequest({ programId, consentGiven: true, inviteCode }))
  }
}
