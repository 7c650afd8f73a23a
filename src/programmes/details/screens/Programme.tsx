import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { globalGoBack, globalNavigate } from '@/core/navigation/globalNavigation'
import { openTab } from '@/core/navigation/openTab'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import type { ScreenProps } from '@/core/navigation/types'
import { useCustomHardwareBackButton } from '@/core/navigation/useCustomHardwareBackButton'
import { addDays } from '@/core/time/dates'
import { fetchSchedule } from '@/schedule/events/actions'
import { daysFrom } from '@/schedule/events/windows'
import {
  ADDITIONAL_DAYS_TO_FETCH_FROM_FUTURE,
  ADDITIONAL_DAYS_TO_FETCH_FROM_PAST,
} from '@/schedule/limits'
import { getFavouriteLogTypesRequest } from '@/tracking/log/requests'
import { getCurrentProject } from '../../selectors'
import { ProgrammeDetailsContent } from './ProgrammeDetailsContent'

const openHome = () => openTab(StackNavigatorRoute.Dashboard)
const openSettings = () => globalNavigate(Route.SettingsRoot)
const openConsentMessage = () => globalNavigate(Route.ProgrammeConsentMessage)

/** Today's questionnaires and the requested symptoms, each time that the page comes to the front. */
function useFreshTasks() {
  const dispatch = useDispatch()
  useFocusEffect(
    useCallback(() => {
      const days = daysFrom(
        addDays(Date.now(), -ADDITIONAL_DAYS_TO_FETCH_FROM_PAST),
        addDays(Date.now(), ADDITIONAL_DAYS_TO_FETCH_FROM_FUTURE),
      )
      dispatch(fetchSchedule({ ...days, isWaitedFor: false }))
      dispatch(getFavouriteLogTypesRequest({ logClass: 'SYMPTOMS' }))
    }, [dispatch]),
  )
}

export function Programme({ route }: ScreenProps<typeof Route.Programme>) {
  useFreshTasks()
  useCustomHardwareBackButton({
    onBackEvent: route.params?.navigateFromConsentMessage ? openSettings : globalGoBack,
  })
  return (
    <ProgrammeDetailsContent
      onBackToHome={openHome}
      onViewConsent={openConsentMessage}
      project={useSelector(getCurrentProject)}
    />
  )
}
