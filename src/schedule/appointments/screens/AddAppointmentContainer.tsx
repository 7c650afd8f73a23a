import { useEffect, useLayoutEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { getDisableNotes } from '@/accounts/user/selectors'
import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import type { ScreenProps } from '@/core/navigation/types'
import { changeConfirmed } from '@/core/requests/recordChangeEffects'
import { setInitialAddAppointmentData } from '../../carePlan/actions'
import { submitAddAppointmentRequest } from '../../carePlan/requests'
import { getAddAppointmentData } from '../../carePlan/selectors'
import { appointmentChange, asSent } from '../appointmentChange'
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

  const { appointmentId } = appointment
  const opened = toFormValues(appointment)
  const save = (typed: AppointmentFormValues) => {
    if (!isEditMode) dispatch(submitAddAppointmentRequest(asSent(typed)))
    else if (appointmentId)
      dispatch(changeConfirmed(appointmentChange(appointmentId, opened, typed)))
  }

  return (
    <>
      <AddAppointment
        key={appointmentId}
        enableNotes={enableNotes}
        initialValues={opened}
        isEditMode={isEditMode}
        onDeletePress={askToDelete}
        onSubmit={save}
      />
      <DeleteAppointmentModal {...question} />
    </>
  )
}
