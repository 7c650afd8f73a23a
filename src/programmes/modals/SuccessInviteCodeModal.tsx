import { useSelector } from 'react-redux'

import { useQueuedModal } from '@/core/modals/useQueuedModal'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { CustomModal } from '@/ui/modal/CustomModal'
import { ModalBody } from '@/ui/modal/ModalBody'
import { ModalButtons } from '@/ui/modal/ModalButtons'
import { SuccessInviteCodeMessage, successNext } from '../components/SuccessInviteCodeMessage'
import { getMostRelevantPendingProgram } from '../selectors'

/** Tells a signed-in user of an invitation, and leads to its consent. */
export function SuccessInviteCodeModal() {
  const { name } = useSelector(getMostRelevantPendingProgram) || {}
  const { frame, closeThen } = useQueuedModal('SUCCESS_INVITE_CODE_MODAL')
  const next = () => closeThen(() => globalNavigate(Route.SettingsProgramConsent))

  return (
    <CustomModal {...frame} testID="SuccessInviteCodeModal" withCloseButton>
      <ModalBody>
        <SuccessInviteCodeMessage isModal programName={name} />
      </ModalBody>
      <ModalButtons button={{ ...successNext, onPress: next }} />
    </CustomModal>
  )
}
