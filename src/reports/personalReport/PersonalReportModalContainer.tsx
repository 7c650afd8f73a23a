import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { getUserEmail } from '@/accounts/user/selectors'
import { useQueuedModal } from '@/core/modals/useQueuedModal'
import { animateNextLayout } from '@/ui/animation/animateNextLayout'
import { useTimeout } from '@/ui/hooks/useTimeout'
import { reportPeriod, WEEKLY_PERIOD_DAYS } from '../period/reportPeriod'
import { sendPersonalReportRequest } from '../requests'
import { PersonalReportModal } from './PersonalReportModal'
import type { Stage } from './PersonalReportModal'

const SUCCESS_DURATION = 4000

export function PersonalReportModalContainer() {
  const dispatch = useDispatch()
  const { frame, close } = useQueuedModal('SEND_PERSONAL_REPORT_MODAL')
  const [stage, setStage] = useState<Stage>('choosing')

  useTimeout(close, SUCCESS_DURATION, stage === 'sent')

  function onEnd(isSent: boolean) {
    if (isSent) animateNextLayout('CustomOpacityLayout')
    setStage(isSent ? 'sent' : 'choosing')
  }

  function send(weeks: number) {
    setStage('sending')
    const period = reportPeriod(new Date(), weeks * WEEKLY_PERIOD_DAYS)
    dispatch(sendPersonalReportRequest({ ...period, onEnd }))
  }

  return (
    <PersonalReportModal
      frame={frame}
      email={useSelector(getUserEmail)}
      stage={stage}
      onSend={send}
      onCancel={close}
    />
  )
}
