import { useDispatch, useSelector } from 'react-redux'

import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { closeModal } from '@/core/modals/actions'
import { addDays, formatCalendarDate } from '@/core/time/dates'
import { formatPaddedDate } from '@/core/time/formats'
import { ConfirmModal } from '@/ui/modal/ConfirmModal'
import { getCurrentQuestionnaireDaysLeft } from '../selectors'
import { useLeaveQuestionnaire } from './useLeaveQuestionnaire'

type State = Parameters<typeof getCurrentQuestionnaireDaysLeft>[0]

const texts = 'app.questionnaire.general.quitModal'

export function QuitQuestionnaireModal() {
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()
  const leave = useLeaveQuestionnaire()
  const today = formatCalendarDate(new Date())
  const daysLeft = useSelector((state: State) => getCurrentQuestionnaireDaysLeft(state, today))
  const lastDay = addDays(today, Math.max(daysLeft - 1, 0))

  const close = () => dispatch(closeModal('QUIT_QUESTIONNAIRE_MODAL'))
  const stay = () => {
    close()
    trackEvent('QuestionnaireQuitDismissed')
  }
  const quit = () => {
    close()
    trackEvent('QuestionnaireQuitted')
    requestAnimationFrame(leave)
  }

  return (
    <ConfirmModal
      isModalVisible
      title={`${texts}.title`}
      description={`${texts}.description`}
      options={{ date: formatPaddedDate(lastDay) }}
      confirmText={`${texts}.returnButton`}
      onConfirm={stay}
      cancelText={`${texts}.quitButton`}
      onCancel={quit}
      onClose={close}
    />
  )
}
