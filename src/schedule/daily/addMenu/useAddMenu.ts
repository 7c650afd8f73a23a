import { useDispatch, useSelector } from 'react-redux'

import { trackMixpanelEvent } from '@/core/analytics/actions'
import { setCurrentModal } from '@/core/modals/actions'
import { setCurrentFlow } from '@/core/navigation/flow/actions'
import { ApplicationFlow } from '@/core/navigation/flow/types'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import { isDateAfter } from '@/core/time/dates'
import { setAddItemType } from '../../carePlan/actions'
import { getCurrentAsNeededMedications } from '../../carePlan/selectors'
import type { ItemToAdd, MedicationRecord } from '../../carePlan/types'
import { setLogMedication } from '../../events/actions'
import { getSelectedScheduleDate } from '../../events/selectors'

// A modal that opens while its screen is still closing is not shown on iOS.
const CLOSING_TIME = 300

/** What the add menu offers, and what each of its presses does. */
export function useAddMenu() {
  const dispatch = useDispatch()
  const asNeeded = useSelector(getCurrentAsNeededMedications)
  const selectedDate = useSelector(getSelectedScheduleDate)

  const adding = (item: ItemToAdd, eventName: string, open: () => void) => () => {
    dispatch(trackMixpanelEvent({ eventName }))
    dispatch(setAddItemType(item))
    requestAnimationFrame(open)
  }

  return {
    quickLogMedications: isDateAfter(selectedDate) ? [] : asNeeded,
    addMedication: adding('medication', 'pressedAddScheduledMedication', () =>
      globalNavigate(StackNavigatorRoute.AddMedication),
    ),
    addAppointment: adding('appointment', 'pressedAddAppointment', () =>
      globalNavigate(Route.AddAppointment),
    ),
    logAsRequired: adding('asRequiredMedication', 'pressedLogAsRequiredMedication', () => {
      if (asNeeded.length > 0) globalNavigate(Route.ViewAsRequiredMedications)
      else globalNavigate(Route.SelectMedication)
    }),
    quickLog(medication: MedicationRecord) {
      const { medicationId, name: title } = medication
      dispatch(setCurrentFlow(ApplicationFlow.ShortcutAsNeeded))
      dispatch(
        setLogMedication({
          date: selectedDate,
          medicationId,
          medicationEventId: null,
          medication,
          title,
        }),
      )
      globalNavigate(Route.DailySchedule)
      requestAnimationFrame(() =>
        setTimeout(() => dispatch(setCurrentModal('LOG_MEDICATION_MODAL')), CLOSING_TIME),
      )
    },
    close() {
      dispatch(trackMixpanelEvent({ eventName: 'canceledAddAppointmentOrMedication' }))
      globalNavigate(Route.DailySchedule)
    },
  }
}
