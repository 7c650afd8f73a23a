import { useFocusEffect } from '@react-navigation/core'
import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { IN_BACKGROUND } from '@/core/requests/steering'
import { useLatestCallback } from '@/ui/hooks/useLatestCallback'
import {
  resetSearchActivityQuery,
  setSearchActivityQuery,
  setSelectedActivity,
} from '../../../log/actions'
import { getManualStepsLogTypeId, getSearchActivityQuery } from '../../../log/catalogueSelectors'
import { getLogTypesRequest } from '../../../log/requests'
import type { LogType } from '../../../log/types'
import { useSuggestion } from '../../../suggestion/useSuggestion'
import { getActivitySections } from '../selectors'
import { SelectActivity } from './SelectActivity'

export function SelectActivityContainer() {
  useScreenTracking()
  const dispatch = useDispatch()
  const manualStepsId = useSelector(getManualStepsLogTypeId)

  useEffect(() => {
    dispatch(getLogTypesRequest({ fetchRecentActivities: true, ...IN_BACKGROUND }))
  }, [dispatch])

  const resetSearch = useLatestCallback(() => void dispatch(resetSearchActivityQuery()))
  useFocusEffect(resetSearch)

  const choose = useLatestCallback(({ logTypeId, name }: LogType) => {
    dispatch(setSelectedActivity({ id: logTypeId, title: name }))
    globalNavigate(logTypeId === manualStepsId ? Route.LogStepsManually : Route.LogActivity)
  })

  return (
    <SelectActivity
      onChoose={choose}
      onResetSearch={resetSearch}
      onSearch={(searchQuery) => dispatch(setSearchActivityQuery({ searchQuery }))}
      onSuggest={useSuggestion('activity')}
      query={useSelector(getSearchActivityQuery)}
      sections={useSelector(getActivitySections)}
    />
  )
}
