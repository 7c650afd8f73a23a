import { useDispatch } from 'react-redux'

import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { isBefore } from '@/core/time/instants'
import { setSelectedMedication } from '../../carePlan/actions'
import type { MedicationRecord } from '../../carePlan/types'

function screenOf(medication: MedicationRecord) {
  if (isBefore(medication.endDate, Date.now())) return Route.CompletedMedication
  return medication.recurringSchedule?.cycles?.length ? Route.MedicationCycles : Route.Medication
}

/** Opens a medication where it can be changed, or only read once it has ended. */
export function useOpenMedication() {
  const dispatch = useDispatch()
  return (medication: MedicationRecord) => {
    dispatch(setSelectedMedication(medication))
    globalNavigate(screenOf(medication))
  }
}
