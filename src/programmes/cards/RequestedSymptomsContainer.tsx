import { CommonActions, useNavigation } from '@react-navigation/native'
import { useDispatch, useSelector } from 'react-redux'

import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import { useOpenOnToday } from '@/dashboard/tabs/useOpenOnToday'
import { resetLogSymptom, setSelectedLogSymptom } from '@/tracking/log/actions'
import { getProgramPrioritySymptoms } from '@/tracking/log/catalogueSelectors'
import type { LogType } from '@/tracking/log/types'
import { RequestedSymptoms } from './RequestedSymptoms'

/** Opens the grading above the screens that usually lead to it, so that Back goes through them. */
function resetToGrading() {
  const routes = [Route.Track, Route.LogSymptoms, Route.SymptomSeverity].map((name) => ({ name }))
  return CommonActions.reset({
    index: 0,
    routes: [{ name: StackNavigatorRoute.Track, state: { routes } }],
  })
}

export function RequestedSymptomsContainer() {
  const symptoms = useSelector(getProgramPrioritySymptoms)
  const { bringTrackToToday } = useOpenOnToday()
  const navigation = useNavigation()
  const dispatch = useDispatch()

  const grade = (symptom: LogType) => {
    bringTrackToToday()
    dispatch(resetLogSymptom())
    dispatch(setSelectedLogSymptom(symptom))
    navigation.dispatch(resetToGrading())
  }
  return symptoms.length > 0 && <RequestedSymptoms onPress={grade} symptoms={symptoms} />
}
