import { useDispatch, useSelector } from 'react-redux'

import { useModal } from '@/ui/modal/useModal'
import { deleteAppointmentRequest } from '../../carePlan/requests'
import { getAddAppointmentData } from '../../carePlan/selectors'

/** Deleting the appointment on screen: how to ask for it, and what `DeleteAppointmentModal` takes. */
export function useAppointmentDeletion() {
  const dispatch = useDispatch()
  const { appointmentId } = useSelector(getAddAppointmentData)
  const { frame, open, closeThen } = useModal()

  const deleteAppointment = () => {
    if (appointmentId) dispatch(deleteAppointmentRequest({ appointmentId }))
  }
  return {
    askToDelete: open,
    question: { ...frame, onDeleteAppointment: () => closeThen(deleteAppointment) },
  }
}
