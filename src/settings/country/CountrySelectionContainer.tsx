import { useSelector } from 'react-redux'

import { getSelectedTerritory } from '@/accounts/profile/selectors'
import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { CountrySelection } from './CountrySelection'

export function CountrySelectionContainer() {
  useScreenTracking()
  return <CountrySelection country={useSelector(getSelectedTerritory)} />
}
