import { useDispatch, useSelector } from 'react-redux'

import { patchUserDataRequest } from '@/accounts/user/requests'
import { closeModal } from '@/core/modals/actions'
import { getTimezone } from '@/platform/device'
import { setCurrentTimezone, setScheduleAdjusted } from '../actions'
import {
  getCurrentTimezone,
  getIsAdjustmentOwed,
  getManualUpdate,
  getNewSuggestedTimezone,
} from '../selectors'
import { TimezoneModal } from './TimezoneModal'

export function TimezoneModalContainer() {
  const dispatch = useDispatch()
  const timezone = useSelector(getNewSuggestedTimezone) ?? getTimezone()
  const isChosen = useSelector(getManualUpdate)
  const isAdjustmentOwed = useSelector(getIsAdjustmentOwed)
  const isHome = useSelector(getCurrentTimezone) === timezone
  const occasion = isChosen ? 'titleManualUpdate' : 'title'

  const moveHome = ({ adjust }: { adjust: boolean }) => {
    dispatch(setScheduleAdjusted(adjust))
    dispatch(setCurrentTimezone(timezone))
    dispatch(closeModal('TIMEZONE_MODAL'))
    dispatch(patchUserDataRequest({ timezone, keepTimezone: adjust, isWaitedFor: true }))
  }

  return (
    <TimezoneModal
      title={isAdjustmentOwed && isHome ? 'titleNotAdjusted' : occasion}
      newSuggestedTimezone={timezone}
      onAdjustPressed={() => moveHome({ adjust: true })}
      onKeepPressed={() => moveHome({ adjust: false })}
    />
  )
}
