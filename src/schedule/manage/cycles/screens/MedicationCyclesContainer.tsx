/*
 * Feeds the cycle list from the store, regrouping the cycles on each render against the store's
 * current date. It also prepares the move of a single cycle before opening the screen for it.
 */
import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { getCurrentDate } from '../../../calendar/selectors'
import { setEditNextCycleDate } from '../../../carePlan/actions'
import { getMedicationData } from '../../../carePlan/selectors'
import { getCyclesData } from '../cyclesData'
import type { ListedCycle } from '../cyclesData'
import { MedicationCycles } from './MedicationCycles'

export function MedicationCyclesContainer() {
  useScreenTracking('MedicationCyclesList')
  const dispatch = useDispatch()
  const medication = useSelector(getMedicationData)
  const today = useSelector(getCurrentDate)

  // The number goes along as a route parameter because it is derived from the sorted list and is
  // not part of the dispatched data.
  const editCycle = ({ cycleId, startDate, cycleNumber }: ListedCycle) => {
    // Dispatched before navigating, so that the edit screen finds the cycle's id and start date on
    // its first render.
    dispatch(setEditNextCycleDate({ cycleId, startDate }))
    globalNavigate(Route.EditCycle, { cycleNumber })
  }

  return (
    <MedicationCycles
      cyclesData={getCyclesData(medication, today)}
      medicationName={medication.name ?? ''}
      onCycleClick={editCycle}
      onEditMedicationClick={() =>
        globalNavigate(Route.Medication, { isNavigatedFromCyclesList: true })
      }
    />
  )
}
