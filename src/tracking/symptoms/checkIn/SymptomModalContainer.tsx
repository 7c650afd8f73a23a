import { useEffect, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { getUserFirstName } from '@/accounts/user/selectors'
import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { closeModal } from '@/core/modals/actions'
import { toLogTime } from '@/core/time/logTime'
import {
  saveSymptom,
  setLastTimeFeelingModalShown,
  setLastTimeSymptomModalShown,
  setSymptomModalValue,
} from '../../log/actions'
import { getLastLoggedSymptom, getSymptomModalGrade } from '../../log/promptSelectors'
import { NO_GRADE } from '../../log/state'
import type { Grade } from '../../log/types'
import { SymptomModal } from './SymptomModal'

/** Asks how yesterday's symptom is; the answer is for now, whichever day is selected. */
export function SymptomModalContainer() {
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()
  const symptom = useSelector(getLastLoggedSymptom)
  const storedGrade = useSelector(getSymptomModalGrade)
  const [isActive, setIsActive] = useState(false)
  // An app that was ended with the prompt open has kept the grade of that day.
  const grade = isActive ? storedGrade : NO_GRADE

  useEffect(
    () => () => {
      dispatch(setSymptomModalValue(NO_GRADE))
    },
    [dispatch],
  )

  const pick = (picked: Grade) => {
    dispatch(setSymptomModalValue(picked))
    setIsActive(true)
  }
  const close = () => {
    dispatch(closeModal('SYMPTOM_MODAL'))
    dispatch(setLastTimeFeelingModalShown(new Date().toISOString()))
  }
  const dismiss = () => {
    close()
    dispatch(setLastTimeSymptomModalShown(new Date().toISOString()))
    trackEvent('closedSymptomModal')
  }
  // It counts as asked once the answer is saved, and comes again if that fails.
  const save = () => {
    if (!symptom || grade === NO_GRADE) return
    const today = { grade, date: toLogTime(new Date()), notes: '' }
    dispatch(saveSymptom({ ...symptom, ...today, shouldNavigate: false }))
    close()
  }

  return (
    <SymptomModal
      isActive={isActive}
      onChange={pick}
      onClose={dismiss}
      onSubmit={save}
      selectedGrade={grade}
      symptom={symptom ?? {}}
      userName={useSelector(getUserFirstName)}
    />
  )
}
