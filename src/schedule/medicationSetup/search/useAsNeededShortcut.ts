import { useDispatch, useSelector } from 'react-redux'

import { setCurrentModal } from '@/core/modals/actions'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { getCurrentDate } from '../../calendar/selectors'
import type { MedicationRecord } from '../../carePlan/types'
import { setLogMedication } from '../../events/actions'
import { getChosenScheduleDate } from '../../events/selectors'
import { timeOnChosenDay } from '../../events/takeTimes'

// A modal that opens while its screen is still closing is not shown on iOS.
const CLOSING_TIME = 300

/** Returns to the schedule, and there opens the log of an as-needed medication for the chosen day. */
export function useAsNeededShortcut() {
  const dispatch = useDispatch()
  const chosenDay = useSelector(getChosenScheduleDate)
  const today = useSelector(getCurrentDate)

  return (medication: MedicationRecord) => {
    const { medicationId, name: title } = medication
    const timestamp = timeOnChosenDay(chosenDay, today, Date.now())
    dispatch(
      setLogMedication({ medicationId, medicationEventId: null, medication, title, timestamp }),
    )
    globalNavigate(Route.DailySchedule)
    requestAnimationFrame(() =>
      setTimeout(() => dispatch(setCurrentModal('LOG_MEDICATION_MODAL')), CLOSING_TIME),
    )
  }
}
