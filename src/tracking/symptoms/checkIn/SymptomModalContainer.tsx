import { useDispatch, useSelector } from 'react-redux'

import { getUserFirstName } from '@/accounts/user/selectors'
import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { closeModal } from '@/core/modals/actions'
import {
  saveSymptom,
  setLastTimeFeelingModalShown,
  setLastTimeSymptomModalShown,
  setSymptomModalValue,
} from '../../log/actions'
import { getLastLoggedSymptom, getSymptomModal } from '../../log/promptSelectors'
import { NO_GRADE } from '../../log/state'
import type { Grade } from '../../log/types'
import { SymptomModal } from './SymptomModal'

/** Asks how yesterday's symptom is; the answer is for now, whichever day is selected. */
export function SymptomModalContainer() {
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()
  const symptom = useSelector(getLastLoggedSymptom)
  const { grade, pickedAt, isSaving } = useSelector(getSymptomModal)

  const close = () => {
    dispatch(closeModal('SYMPTOM_MODAL'))
    dispatch(setLastTimeFeelingModalShown(new Date().toISOString()))
    dispatch(setSymptomModalValue(NO_GRADE))
  }
  // What is on show is what will be in the log.
  const pick = (picked: Grade) => {
    if (!isSaving) dispatch(setSymptomModalValue(picked))
  }
  const dismiss = () => {
    close()
    dispatch(setLastTimeSymptomModalShown(new Date().toISOString()))
    trackEvent('closedSymptomModal')
  }
  const save = () => {
    if (!symptom || grade === NO_GRADE || !pickedAt) return
    const today = { grade, date: pickedAt, notes: '' }
    const onEnd = (hasSucceeded: boolean) => {
      if (hasSucceeded) close()
    }
    dispatch(saveSymptom({ ...symptom, ...today, shouldNavigate: false, onEnd }))
  }

  return (
    <SymptomModal
      isActive={grade !== NO_GRADE && !isSaving}
      onChange={pick}
      onClose={dismiss}
      onSubmit={save}
      selectedGrade={grade}
      symptom={symptom ?? {}}
      userName={useSelector(getUserFirstName)}
    />
  )
}
