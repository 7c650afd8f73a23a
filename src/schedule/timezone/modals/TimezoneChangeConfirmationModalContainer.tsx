import { useDispatch, useSelector } from 'react-redux'

import { closeModal } from '@/core/modals/actions'
import { getHomeOrPhoneTimezone, getScheduleAdjusted } from '../selectors'
import { TimezoneChangeConfirmationModal } from './TimezoneChangeConfirmationModal'

export function TimezoneChangeConfirmationModalContainer() {
  const dispatch = useDispatch()
  return (
    <TimezoneChangeConfirmationModal
      onClose={() => dispatch(closeModal('TIMEZONE_CHANGE_CONFIRMATION_MODAL'))}
      scheduleAdjusted={useSelector(getScheduleAdjusted)}
      timezone={useSelector(getHomeOrPhoneTimezone)}
    />
  )
}
