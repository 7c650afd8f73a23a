import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { useTrackedShowing } from '@/core/analytics/useTrackedShowing'
import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { closeModal } from '@/core/modals/actions'
import { useUnderWay } from '@/core/requests/useUnderWay'
import { toLogTime } from '@/core/time/logTime'
import {
  setFeelingModalValue,
  setHasLoggedFeelingModal,
  setLastTimeFeelingModalShown,
} from '../../log/actions'
import { getFeelingModalValue } from '../../log/promptSelectors'
import { MIDDLE_FEELING } from '../../log/state'
import { submitLogFeelingRequest } from '../../log/submitRequests'
import { FeelingModal } from './FeelingModal'

/** Asks for a feeling wherever the user is; the answer is for now, whichever day is selected. */
export function FeelingModalContainer() {
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()
  const value = useSelector(getFeelingModalValue)
  const [date] = useState(() => toLogTime(new Date()))
  const [isSaving, beginSaving] = useUnderWay()

  useTrackedShowing('openedValueOnFeelingModal')

  const close = () => {
    dispatch(closeModal('FEELING_MODAL'))
    dispatch(setLastTimeFeelingModalShown(new Date().toISOString()))
    dispatch(setFeelingModalValue(MIDDLE_FEELING))
  }
  const dismiss = () => {
    close()
    trackEvent('closedFeelingModal')
  }
  const save = () => {
    const saving = beginSaving(() => {
      dispatch(setHasLoggedFeelingModal())
      close()
    })
    dispatch(submitLogFeelingRequest({ value, date, isModal: true, ...saving }))
  }

  return (
    <FeelingModal
      isSaving={isSaving}
      onChange={(next) => dispatch(setFeelingModalValue(next))}
      onClose={dismiss}
      onSave={save}
      value={value}
    />
  )
}
