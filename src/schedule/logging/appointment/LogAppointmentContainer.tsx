import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { getDisableNotes } from '@/accounts/user/selectors'
import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { closeModal } from '@/core/modals/actions'
import { useClosingUnless } from '@/core/modals/useClosingUnless'
import { IN_BACKGROUND } from '@/core/requests/steering'
import { isDateAfter } from '@/core/time/dates'
import { useOpenAppointment } from '../../appointments/components/useOpenAppointment'
import { resetCurrentCarePlan } from '../../carePlan/actions'
import { allAppointmentsWindow } from '../../carePlan/appointmentWindows'
import {
  editAppointmentRequest,
  getAllAppointmentsRequest,
  updateAppointmentEventRequest,
} from '../../carePlan/requests'
import { resetLogAppointment, setLogAppointment } from '../../events/actions'
import { getAppointmentInModal, wordsOfAppointment } from '../../events/openModals'
import { logAppointmentRequest, unlogAppointmentRequest } from '../../events/requests'
import type { AppointmentInModal, AppointmentItem } from '../../events/types'
import { conditionallyLeaveConfigureMedicationFlow } from '../../medicationSetup/leaveGuard/actions'
import { LogModal } from '../components/LogModal'
import { LogAppointment } from './LogAppointment'

const MODAL = 'LOG_APPOINTMENT_MODAL'

function attendanceRequest({ status, appointmentId, appointmentType, time }: AppointmentItem) {
  if (status === 'LOGGED') return unlogAppointmentRequest({ appointmentId })
  if (status !== 'SCHEDULED')
    return updateAppointmentEventRequest({ appointmentId, status: 'SCHEDULED' })
  return logAppointmentRequest({ appointmentId, appointmentType, date: time })
}

function AppointmentModal({ appointment }: { appointment: AppointmentInModal }) {
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()
  const openAppointment = useOpenAppointment()
  const enableNotes = !useSelector(getDisableNotes).appointments
  const { appointmentId, startDate, noteBefore } = appointment
  const notes = appointment.notes ?? ''
  const isBeingWritten = noteBefore !== undefined

  useEffect(() => {
    trackEvent('openedLogAppointment')
    dispatch(resetCurrentCarePlan())
  }, [dispatch, trackEvent])

  const leave = () => dispatch(closeModal(MODAL))
  const close = () => {
    dispatch(resetLogAppointment())
    leave()
  }
  const submit = () => {
    leave()
    dispatch(attendanceRequest(appointment))
  }
  const saveNote = () => {
    dispatch(
      notes === noteBefore
        ? setLogAppointment({ noteBefore: undefined })
        : editAppointmentRequest({ appointmentId, notes }),
    )
  }
  const openForm = () => {
    openAppointment(appointment)
    dispatch(getAllAppointmentsRequest({ ...allAppointmentsWindow(Date.now()), ...IN_BACKGROUND }))
  }
  const edit = () => {
    leave()
    trackEvent('clickedOnEditAppointment')
    dispatch(conditionallyLeaveConfigureMedicationFlow(openForm))
  }

  return (
    <LogModal
      due={startDate}
      isBeingWritten={isBeingWritten}
      onClose={close}
      testID="Log"
      words={wordsOfAppointment(appointment)}
    >
      <LogAppointment
        editMode={isBeingWritten}
        enableNotes={enableNotes}
        isUpcomingDate={isDateAfter(startDate)}
        logAppointmentData={appointment}
        onChange={(typed) => dispatch(setLogAppointment({ notes: typed }))}
        onEditNotePress={() => dispatch(setLogAppointment({ notes, noteBefore: notes }))}
        onEditPress={edit}
        onNoteSave={saveNote}
        onSubmit={submit}
      />
    </LogModal>
  )
}

export function LogAppointmentContainer() {
  const appointment = useSelector(getAppointmentInModal)
  useClosingUnless(MODAL, !!appointment)
  return (
    appointment && <AppointmentModal key={appointment.appointmentId} appointment={appointment} />
  )
}
