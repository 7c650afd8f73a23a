import { useDispatch } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import type { Territory } from '@/i18n/territories'
import { setSelectedTerritory } from '../../profile/actions'
import { SelectCountry } from './SelectCountry'

export function SelectCountryContainer() {
  useScreenTracking()
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()

  const choose = (country: Territory) => {
    trackEvent('submittedUserTerritorySelection', { 'Territory Selected': country })
    dispatch(setSelectedTerritory(country))
    globalNavigate(Route.SignUp)
  }
  return <SelectCountry onNext={choose} />
}
