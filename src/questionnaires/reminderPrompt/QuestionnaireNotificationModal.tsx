import { useDispatch, useSelector } from 'react-redux'

import { getProjectsConsents } from '@/accounts/user/selectors'
import { closeModal } from '@/core/modals/actions'
import { finishedAskingForPermission } from '@/core/permissions/actions'
import { requestUserPermission } from '@/notifications/permission/actions'
import { MessageModal } from '@/ui/modal/MessageModal'
import { BellPicture } from '@/ui/pictures/BellPicture'
import { declineQuestionnaireReminders } from './actions'
import { getQuestionnairePushNotificationModalStartDay } from './selectors'

const texts = 'app.questionnaire.notificationModal'

/** By the days until the first questionnaire starts; any other number is not named. */
const timeframes: Partial<Record<number, string>> = { 1: 'Tomorrow', 2: 'In 2 days' }

export function QuestionnaireNotificationModal() {
  const dispatch = useDispatch()
  const timeframe = timeframes[useSelector(getQuestionnairePushNotificationModalStartDay)]
  const count = useSelector(getProjectsConsents).length

  const accept = () => {
    dispatch(requestUserPermission())
    dispatch(finishedAskingForPermission('PUSH_NOTIFICATIONS'))
    dispatch(closeModal('QUESTIONNAIRE_NOTIFICATION_MODAL'))
  }
  return (
    <MessageModal
      Picture={BellPicture}
      title={`${texts}.title`}
      paragraphs={[`${texts}.${timeframe ? 'timedDescription' : 'genericDescription'}`]}
      options={{ count, timeframe }}
      button={{ title: `${texts}.turnNotificationsOn`, onPress: accept }}
      isModalVisible
      onClosePress={() => dispatch(declineQuestionnaireReminders())}
      testID="upcomingQuestionnaires"
    />
  )
}
