import { useDispatch, useSelector } from 'react-redux'

import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import { isDateAfter } from '@/core/time/dates'
import { setAddItemType } from '../../carePlan/actions'
import { getCurrentAsNeededMedications } from '../../carePlan/selectors'
import type { ItemToAdd } from '../../carePlan/types'
import { getChosenScheduleDate } from '../../events/selectors'
import { useAsNeededShortcut } from '../../medicationSetup/search/useAsNeededShortcut'

/** What the add menu offers, and what each of its presses does. */
export function useAddMenu() {
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()
  const asNeeded = useSelector(getCurrentAsNeededMedications)
  const chosenDay = useSelector(getChosenScheduleDate)
  const quickLog = useAsNeededShortcut()

  const adding = (item: ItemToAdd, eventName: string, open: () => void) => () => {
    trackEvent(eventName)
    dispatch(setAddItemType(item))
    requestAnimationFrame(open)
  }

  return {
    chosenDay,
    quickLogMedications: isDateAfter(chosenDay) ? [] : asNeeded,
    addMedication: adding('medication', 'pressedAddScheduledMedication', () =>
      globalNavigate(StackNavigatorRoute.AddMedication),
    ),
    addAppointment: adding('appointment', 'pressedAddAppointment', () =>
      globalNavigate(Route.AddAppointment),
    ),
    logAsRequired: adding('asRequiredMedication', 'pressedLogAsRequiredMedication', () => {
      if (asNeeded.length > 0) globalNavigate(Route.ViewAsRequiredMedications)
      else globalNavigate(Route.SelectMedication, { searchForAsRequired: true })
    }),
    quickLog,
    close() {
      trackEvent('canceledAddAppointmentOrMedication')
      globalNavigate(Route.DailySchedule)
    },
  }
}
