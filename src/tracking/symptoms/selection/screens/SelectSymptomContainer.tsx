import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { Keyboard } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { IN_BACKGROUND } from '@/core/requests/steering'
import {
  resetLogSymptom,
  resetSearchSymptomQuery,
  setSelectedLogSymptom,
} from '../../../log/actions'
import { getProgramPrioritySymptomsIds } from '../../../log/catalogueSelectors'
import { getFavouriteLogTypesRequest, getLogTypesRequest } from '../../../log/requests'
import type { LogType } from '../../../log/types'
import { useSuggestion } from '../../../suggestion/useSuggestion'
import { getPickerSections } from '../pickerSections'
import { SelectSymptom } from './SelectSymptom'

export function SelectSymptomContainer() {
  useScreenTracking()
  const dispatch = useDispatch()

  useFocusEffect(
    useCallback(() => {
      dispatch(resetSearchSymptomQuery())
      dispatch(resetLogSymptom())
      dispatch(getFavouriteLogTypesRequest({ logClass: 'SYMPTOMS', ...IN_BACKGROUND }))
      dispatch(getLogTypesRequest({ fetchRecentSymptoms: true, ...IN_BACKGROUND }))
    }, [dispatch]),
  )

  const pick = useCallback(
    (symptom: LogType) => {
      Keyboard.dismiss()
      dispatch(setSelectedLogSymptom(symptom))
      globalNavigate(Route.SymptomSeverity)
    },
    [dispatch],
  )

  return (
    <SelectSymptom
      onEditFavourites={() => globalNavigate(Route.SelectFavouriteSymptoms)}
      onSuggest={useSuggestion('symptom')}
      onSymptomClick={pick}
      programPriorityIds={useSelector(getProgramPrioritySymptomsIds)}
      sections={useSelector(getPickerSections)}
    />
  )
}
