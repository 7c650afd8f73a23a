import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { setCurrentModal } from '@/core/modals/actions'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { useCustomHardwareBackButton } from '@/core/navigation/useCustomHardwareBackButton'
import { resetLogSymptom, setSelectedLogSymptom } from '../../../log/actions'
import { backToDailyLog } from '../../../log/components/DayPage'
import { getLoggedSymptoms, getShownLogDate } from '../../../log/selectors'
import type { LogEntry } from '../../../log/types'
import { Symptoms } from './Symptoms'

export function SymptomsContainer() {
  useScreenTracking()
  useCustomHardwareBackButton({ onBackEvent: backToDailyLog })
  const dispatch = useDispatch()

  const open = (log: LogEntry) => {
    // The name and the grades of the symptom before must not stay for one whose type is unknown.
    dispatch(resetLogSymptom())
    dispatch(setSelectedLogSymptom({ ...log, opened: log }))
    dispatch(setCurrentModal('EDIT_SYMPTOM_MODAL'))
  }

  return (
    <Symptoms
      day={useSelector(getShownLogDate)}
      loggedSymptoms={useSelector(getLoggedSymptoms)}
      onAdd={() => globalNavigate(Route.SelectSymptom)}
      onSymptomPress={open}
    />
  )
}
