import { useSelector } from 'react-redux'

import { useQueuedModal } from '@/core/modals/useQueuedModal'
import { getHomeOrPhoneTimezone, getScheduleAdjusted } from '../selectors'
import { TimezoneChangeConfirmationModal } from './TimezoneChangeConfirmationModal'

export function TimezoneChangeConfirmationModalContainer() {
  const { frame } = useQueuedModal('TIMEZONE_CHANGE_CONFIRMATION_MODAL')
  return (
    <TimezoneChangeConfirmationModal
      {...frame}
      scheduleAdjusted={useSelector(getScheduleAdjusted)}
      timezone={useSelector(getHomeOrPhoneTimezone)}
    />
  )
}
