/*
 * Loads medications and appointments when the screen gains focus and supplies the overview with
 * the current ones. The presses it handles itself follow one pattern: record what is about to
 * happen, by an action or a tracking event, then navigate. Opening a medication is left to a
 * shared hook.
 */
import { useFocusEffect } from '@react-navigation/core'
import { useCallback } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import { formatToSentenceCase } from '@/ui/inputs/formatters'
import { getCurrentDate } from '../../calendar/selectors'
import { setAddItemType, setEditAppointmentData } from '../../carePlan/actions'
import { allAppointmentsWindow } from '../../carePlan/appointmentWindows'
import { getAllAppointmentsRequest, getAllMedicationsRequest } from '../../carePlan/requests'
import { getAllActiveAppointments, getSortedMedications } from '../../carePlan/selectors'
import type { Appointment } from '../../carePlan/types'
import { useOpenMedication } from '../components/useOpenMedication'
import type { ContentType } from '../types'
import { ManageCare } from './ManageCare'

export function ManageCareContainer() {
  useScreenTracking()
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()
  const currentDate = useSelector(getCurrentDate)

  // The callback must be memoised: a new function on each render would run the effect again, and
  // the requests it sends can cause renders themselves.
  useFocusEffect(
    useCallback(() => {
      dispatch(getAllMedicationsRequest())
      // The window of appointments depends on the current date, so a new day triggers both
      // requests again even if the screen stays in focus.
      dispatch(getAllAppointmentsRequest(allAppointmentsWindow(currentDate)))
    }, [currentDate, dispatch]),
  )

  const editAppointment = (appointment: Appointment) => {
    // Set before navigating, since the appointment screen is told by isEditMode that it opens for
    // an existing appointment.
    dispatch(setEditAppointmentData(appointment))
    globalNavigate(Route.AddAppointment, { isEditMode: true })
  }
  const addMedication = () => {
    dispatch(setAddItemType('medication'))
    globalNavigate(StackNavigatorRoute.AddMedication)
  }
  // Opens the same route as editing does, but without isEditMode.
  const addAppointment = () => {
    dispatch(setAddItemType('appointment'))
    globalNavigate(Route.AddAppointment)
  }
  const seeAll = (contentType: ContentType) => {
    // The content type becomes part of the event name, so renaming a ContentType value also
    // changes what is tracked.
    trackEvent(`pressedSeeAll${formatToSentenceCase(contentType)}`)
    globalNavigate(Route.AllTMA, { contentType })
  }

  // The hooks inside the props run on each render, so none of these may be made conditional.
  return (
    <ManageCare
      activeAppointments={useSelector(getAllActiveAppointments)}
      medications={useSelector(getSortedMedications)}
      navigateToSeeAll={seeAll}
      onAddAppointmentPress={addAppointment}
      onAddMedicationPress={addMedication}
      onAppointmentPress={editAppointment}
      onMedicationPress={useOpenMedication()}
    />
  )
}
