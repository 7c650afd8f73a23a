import { useDispatch, useSelector } from 'react-redux'

import { getIsProfileCompleted } from '@/accounts/profile/completion'
import { trackMixpanelEvent } from '@/core/analytics/actions'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { CompleteProfileCard } from './CompleteProfileCard'

const getIsCompletedNow = (state: Parameters<typeof getIsProfileCompleted>[0]) =>
  getIsProfileCompleted(state, Date.now())

export function CompleteProfileCardContainer() {
  const dispatch = useDispatch()
  const isCompleted = useSelector(getIsCompletedNow)

  function openDetails() {
    dispatch(trackMixpanelEvent({ eventName: 'pressedCompleteProfileCard' }))
    globalNavigate(Route.SettingsPersonalDetailsSecurity, {
      nextScreen: Route.SettingsCancerAndPersonalDetails,
    })
  }

  return !isCompleted && <CompleteProfileCard onPress={openDetails} />
}
