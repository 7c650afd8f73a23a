import { useDispatch, useSelector } from 'react-redux'

import { patchUserDataRequest } from '@/accounts/user/requests'
import { closeModal } from '@/core/modals/actions'
import { useClosingUnless } from '@/core/modals/useClosingUnless'
import { getTimezone } from '@/platform/device'
import { checkTimezone, setCurrentTimezone, setScheduleAdjusted } from '../actions'
import {
  getCurrentTimezone,
  getIsAdjustmentOwed,
  getIsSettledHere,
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
  const isSettled = useSelector(getIsSettledHere)
  useClosingUnless('TIMEZONE_MODAL', !isSettled)
  const occasion = isChosen ? 'titleManualUpdate' : 'title'

  const moveHome = ({ adjust }: { adjust: boolean }) => {
    // The phone may have travelled on with the question open.
    if (timezone !== getTimezone()) return dispatch(checkTimezone())
    dispatch(setScheduleAdjusted(adjust))
    dispatch(setCurrentTimezone(timezone))
    dispatch(closeModal('TIMEZONE_MODAL'))
    dispatch(patchUserDataRequest({ timezone, keepTimezone: adjust, isWaitedFor: true }))
  }

  if (isSettled) return null
  return (
    <TimezoneModal
      title={isAdjustmentOwed && isHome ? 'titleNotAdjusted' : occasion}
      newSuggestedTimezone={timezone}
      onAdjustPressed={() => moveHome({ adjust: true })}
      onKeepPressed={() => moveHome({ adjust: false })}
    />
  )
}
