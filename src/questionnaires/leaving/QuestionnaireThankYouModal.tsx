import { useDispatch, useSelector } from 'react-redux'

import { getUserFirstName } from '@/accounts/user/selectors'
import { closeModal } from '@/core/modals/actions'
import { CustomModal } from '@/ui/modal/CustomModal'
import { Gratitude } from './Gratitude'
import { useLeaveQuestionnaire } from './useLeaveQuestionnaire'

export function QuestionnaireThankYouModal() {
  const dispatch = useDispatch()
  const name = useSelector(getUserFirstName)
  const leave = useLeaveQuestionnaire()

  const finish = () => {
    dispatch(closeModal('QUESTIONNAIRE_THANK_YOU_MODAL'))
    leave()
  }
  return (
    <CustomModal isModalVisible onClosePress={finish} withCloseButton>
      <Gratitude
        title="app.questionnaire.general.thankYou.title"
        text="app.questionnaire.general.thankYou.description"
        options={{ name }}
        onRead={finish}
      />
    </CustomModal>
  )
}
