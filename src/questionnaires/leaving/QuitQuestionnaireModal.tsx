import { useSelector } from 'react-redux'

import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { useQueuedModal } from '@/core/modals/useQueuedModal'
import { addDays, formatCalendarDate } from '@/core/time/dates'
import { formatPaddedDate } from '@/core/time/formats'
import { ConfirmModal } from '@/ui/modal/ConfirmModal'
import { getCurrentQuestionnaireDaysLeft } from '../selectors'
import { useLeaveQuestionnaire } from './useLeaveQuestionnaire'

type State = Parameters<typeof getCurrentQuestionnaireDaysLeft>[0]

const texts = 'app.questionnaire.general.quitModal'

export function QuitQuestionnaireModal() {
  const { frame, close, closeThen } = useQueuedModal('QUIT_QUESTIONNAIRE_MODAL')
  const trackEvent = useTrackEvent()
  const leave = useLeaveQuestionnaire()
  const today = formatCalendarDate(new Date())
  const daysLeft = useSelector((state: State) => getCurrentQuestionnaireDaysLeft(state, today))
  const lastDay = addDays(today, Math.max(daysLeft - 1, 0))

  const stay = () => {
    close()
    trackEvent('QuestionnaireQuitDismissed')
  }
  const quit = () => {
    closeThen(leave)
    trackEvent('QuestionnaireQuitted')
  }

  return (
    <ConfirmModal
      {...frame}
      title={`${texts}.title`}
      description={`${texts}.description`}
      options={{ date: formatPaddedDate(lastDay) }}
      confirmText={`${texts}.returnButton`}
      onConfirm={stay}
      cancelText={`${texts}.quitButton`}
      onCancel={quit}
    />
  )
}
