import { useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { getCurrentAsNeededMedications } from '../../../carePlan/selectors'
import { useAsNeededShortcut } from '../useAsNeededShortcut'
import { ViewAsRequiredMedications } from './ViewAsRequiredMedications'

export function ViewAsRequiredMedicationsContainer() {
  useScreenTracking()
  const medications = useSelector(getCurrentAsNeededMedications)
  const logMedication = useAsNeededShortcut()
  return (
    <ViewAsRequiredMedications
      medications={medications}
      onLog={logMedication}
      onAddNew={() => globalNavigate(Route.SelectMedication, { searchForAsRequired: true })}
    />
  )
}
