import { useDispatch } from 'react-redux'

import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { isBefore } from '@/core/time/instants'
import { setEditAppointmentData } from '../../carePlan/actions'
import type { Appointment } from '../../carePlan/types'

/** Opens an appointment in its form, or only to be read once it has ended. */
export function useOpenAppointment() {
  const dispatch = useDispatch()
  return (appointment: Appointment) => {
    dispatch(setEditAppointmentData(appointment))
    if (isBefore(appointment.endDate, Date.now())) globalNavigate(Route.CompletedAppointment)
    else globalNavigate(Route.AddAppointment, { isEditMode: true })
  }
}
