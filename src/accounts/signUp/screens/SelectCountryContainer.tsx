import { useDispatch } from 'react-redux'

import { trackMixpanelEvent } from '@/core/analytics/actions'
import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { setSelectedTerritory } from '../../profile/actions'
import type { Territory } from '../../profile/territories'
import { SelectCountry } from './SelectCountry'

export function SelectCountryContainer() {
  useScreenTracking()
  const dispatch = useDispatch()

  const choose = (country: Territory) => {
    const eventName = 'submittedUserTerritorySelection'
    dispatch(trackMixpanelEvent({ eventName, properties: { 'Territory Selected': country } }))
    dispatch(setSelectedTerritory(country))
    globalNavigate(Route.SignUp)
  }
  return <SelectCountry onNext={choose} />
}
