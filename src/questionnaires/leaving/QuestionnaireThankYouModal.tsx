import { useSelector } from 'react-redux'

import { getUserFirstName } from '@/accounts/user/selectors'
import { useQueuedModal } from '@/core/modals/useQueuedModal'
import { CustomModal } from '@/ui/modal/CustomModal'
import { ModalBody } from '@/ui/modal/ModalBody'
import { Gratitude } from './Gratitude'
import { useLeaveQuestionnaire } from './useLeaveQuestionnaire'

export function QuestionnaireThankYouModal() {
  const { frame, closeThen } = useQueuedModal('QUESTIONNAIRE_THANK_YOU_MODAL')
  const name = useSelector(getUserFirstName)
  const leave = useLeaveQuestionnaire()

  const finish = () => closeThen(leave)
  return (
    <CustomModal {...frame} onClosePress={finish} withCloseButton>
      <ModalBody>
        <Gratitude
          title="app.questionnaire.general.thankYou.title"
          text="app.questionnaire.general.thankYou.description"
          options={{ name }}
          onRead={finish}
        />
      </ModalBody>
    </CustomModal>
  )
}
