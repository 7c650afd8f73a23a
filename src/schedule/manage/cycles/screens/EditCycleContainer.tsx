/*
 * Connects the cycle form to the store. The date being edited lives there, so each pick is
 * dispatched and read back through getCycleData before it is sent.
 */
import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import type { ScreenProps } from '@/core/navigation/types'
import { formatCalendarDate } from '@/core/time/dates'
import { setEditNextCycleDate } from '../../../carePlan/actions'
import { editNextCycleStartDateRequest } from '../../../carePlan/requests'
import { getCycleData, getMedicationData } from '../../../carePlan/selectors'
import { EditCycle } from './EditCycle'

export function EditCycleContainer({ navigation, route }: ScreenProps<'EditCycle'>) {
  useScreenTracking()
  const dispatch = useDispatch()
  const { cycleId, startDate } = useSelector(getCycleData)
  const { medicationId } = useSelector(getMedicationData)

  // Sends the date currently in the store, which is the last one picked or, without a pick, the
  // one the form opened with.
  const moveCycle = () => {
    // Both ids are needed to address the cycle; without either one, confirming sends nothing.
    if (!medicationId || !cycleId) return
    dispatch(editNextCycleStartDateRequest({ medicationId, cycleId, startDate }))
  }

  return (
    <EditCycle
      cycleNumber={route.params.cycleNumber}
      editCycleStartDate={startDate}
      goBack={() => navigation.goBack()}
      onChange={(picked) =>
        dispatch(setEditNextCycleDate({ startDate: formatCalendarDate(picked) }))
      }
      onSubmit={moveCycle}
    />
  )
}
