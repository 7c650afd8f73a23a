import { useFocusEffect } from '@react-navigation/core'
import { useCallback, useEffect, useLayoutEffect } from 'react'
import { Keyboard } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import type { ScreenProps } from '@/core/navigation/types'
import {
  clearMedicationToAddData,
  resetSearchMedicationQuery,
  setMedicationToAddData,
  setSearchMedicationQuery,
} from '../../../carePlan/actions'
import { searchMedicationRequest } from '../../../carePlan/requests'
import { getSearchMedicationQuery, getSearchMedicationResults } from '../../../carePlan/selectors'
import type { MedicationSearchResult } from '../../../carePlan/types'
import { getIsAddingAsRequired } from '../../wizard/selectors'
import { SelectMedication } from './SelectMedication'

const TYPING_PAUSE = 300

export function SelectMedicationContainer({ route }: ScreenProps<'SelectMedication'>) {
  useScreenTracking()
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()
  const searchQuery = useSelector(getSearchMedicationQuery)
  const results = useSelector(getSearchMedicationResults)
  const isAddingAsRequired = useSelector(getIsAddingAsRequired)

  useEffect(() => {
    if (isAddingAsRequired) trackEvent('searchedForAsNeededMedication')
  }, [trackEvent, isAddingAsRequired])

  // Before anything is seen: the store may still hold the search of another time.
  useLayoutEffect(() => void dispatch(resetSearchMedicationQuery()), [dispatch])

  useFocusEffect(useCallback(() => void dispatch(clearMedicationToAddData()), [dispatch]))

  useEffect(() => {
    if (!searchQuery) return
    const pause = setTimeout(() => dispatch(searchMedicationRequest({ searchQuery })), TYPING_PAUSE)
    return () => clearTimeout(pause)
  }, [dispatch, searchQuery])

  function pick(result: MedicationSearchResult) {
    Keyboard.dismiss()
    dispatch(setMedicationToAddData(result))
    globalNavigate(Route.AddMedication)
  }

  return (
    <SelectMedication
      searchQuery={searchQuery}
      results={results}
      searchForAsRequired={!!route.params?.searchForAsRequired}
      onChangeQuery={(text) => dispatch(setSearchMedicationQuery({ searchQuery: text }))}
      onClear={() => dispatch(resetSearchMedicationQuery())}
      onPick={pick}
      onBack={() => globalNavigate(StackNavigatorRoute.ScheduleTopTabs)}
    />
  )
}
