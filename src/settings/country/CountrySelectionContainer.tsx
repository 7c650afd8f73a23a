import { useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { getSelectedTerritory } from '@/i18n/selectors'
import { CountrySelection } from './CountrySelection'

export function CountrySelectionContainer() {
  useScreenTracking()
  return <CountrySelection country={useSelector(getSelectedTerritory)} />
}
