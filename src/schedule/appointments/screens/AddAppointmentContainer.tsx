import { useEffect, useLayoutEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { getDisableNotes } from '@/accounts/user/selectors'
import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import type { ScreenProps } from '@/core/navigation/types'
import { toOffsetTime } from '@/core/time/instants'
import type { FetchNewest } from '@/ui/form/useSaveOnNewest'
import { setInitialAddAppointmentData } from '../../carePlan/actions'
import { allAppointmentsWindow } from '../../carePlan/appointmentWindows'
import {
  editAppointmentRequest,
  getAllAppointmentsRequest,
  submitAddAppointmentRequest,
} from '../../carePlan/requests'
import { getAddAppointmentData } from '../../carePlan/selectors'
import { DeleteAppointmentModal } from '../components/DeleteAppointmentModal'
import { useAppointmentDeletion } from '../components/useAppointmentDeletion'
import { toFormValues } from '../formValues'
import type { AppointmentFormValues } from '../formValues'
import { AddAppointment } from './AddAppointment'

export function AddAppointmentContainer({ route }: ScreenProps<'AddAppointment'>) {
  const isEditMode = !!route.params?.isEditMode
  useScreenTracking(isEditMode ? 'EditAppointment' : 'AddAppointment')
  const dispatch = useDispatch()
  const appointment = useSelector(getAddAppointmentData)
  const enableNotes = !useSelector(getDisableNotes).appointments
  const { askToDelete, question } = useAppointmentDeletion()

  // Before anything is seen: the store may still hold the appointment that was last looked at.
  useLayoutEffect(() => {
    if (!isEditMode) dispatch(setInitialAddAppointmentData())
  }, [dispatch, isEditMode])
  useEffect(() => () => void dispatch(setInitialAddAppointmentData()), [dispatch])

  const fetchNewest: FetchNewest = (onEnd) => {
    if (!isEditMode) return onEnd(true)
    const window = allAppointmentsWindow(Date.now())
    dispatch(getAllAppointmentsRequest({ ...window, isWaitedFor: true, onEnd }))
  }
  const save = (values: AppointmentFormValues) => {
    const { appointmentId } = appointment
    const sent = {
      ...values,
      startTime: toOffsetTime(values.startTime),
      endTime: toOffsetTime(values.endTime),
    }
    if (!isEditMode) dispatch(submitAddAppointmentRequest(sent))
    else if (appointmentId) dispatch(editAppointmentRequest({ ...sent, appointmentId }))
  }

  return (
    <>
      <AddAppointment
        key={appointment.appointmentId}
        enableNotes={enableNotes}
        fetchNewest={fetchNewest}
        initialValues={toFormValues(appointment)}
        isEditMode={isEditMode}
        onDeletePress={askToDelete}
        onSubmit={save}
      />
      <DeleteAppointmentModal {...question} />
    </>
  )
}
