import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { deleteAppointmentRequest } from '../../carePlan/requests'
import { getAddAppointmentData } from '../../carePlan/selectors'

/** What `DeleteAppointmentModal` needs to ask about the appointment on screen, and to delete it. */
export function useAppointmentDeletion() {
  const dispatch = useDispatch()
  const { appointmentId } = useSelector(getAddAppointmentData)
  const [isModalVisible, setIsModalVisible] = useState(false)

  const onDeleteAppointment = () => {
    setIsModalVisible(false)
    if (appointmentId) dispatch(deleteAppointmentRequest({ appointmentId }))
  }
  return { isModalVisible, setIsModalVisible, onDeleteAppointment }
}
