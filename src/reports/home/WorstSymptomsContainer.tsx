/*
 * Reads the worst symptoms from the store for the list that shows them, and leads on from it: "see
 * all" opens the screen of all symptoms, an item its own.
 */
import { useSelector } from 'react-redux'

import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { getTopWorstSymptomsLogs } from '../selectors'
import { useOpenSymptom } from '../symptoms/components/useOpenSymptom'
import { WorstSymptoms } from './WorstSymptoms'

export function WorstSymptomsContainer() {
  return (
    <WorstSymptoms
      worstSymptomsList={useSelector(getTopWorstSymptomsLogs)}
      onSeeAllPress={() => globalNavigate(Route.ReportsAllSymptoms)}
      onItemPress={useOpenSymptom()}
    />
  )
}
