import { useSelector } from 'react-redux'

import { getIsProfileCompleted } from '@/accounts/profile/completion'
import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { CompleteProfileCard } from './CompleteProfileCard'

const getIsCompletedNow = (state: Parameters<typeof getIsProfileCompleted>[0]) =>
  getIsProfileCompleted(state, Date.now())

export function CompleteProfileCardContainer() {
  const trackEvent = useTrackEvent()
  const isCompleted = useSelector(getIsCompletedNow)

  function openDetails() {
    trackEvent('pressedCompleteProfileCard')
    globalNavigate(Route.SettingsPersonalDetailsSecurity, {
      nextScreen: Route.SettingsCancerAndPersonalDetails,
    })
  }

  return !isCompleted && <CompleteProfileCard onPress={openDetails} />
}
