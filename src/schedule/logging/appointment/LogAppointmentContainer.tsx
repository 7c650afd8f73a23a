import { useEffect, useState } from 'react'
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
import { isAppointmentAsInModal } from '../../events/openModals'
import { logAppointmentRequest, unlogAppointmentRequest } from '../../events/requests'
import { getLogAppointmentData } from '../../events/selectors'
import type { AppointmentItem, LogAppointmentRecord } from '../../events/types'
import { conditionallyLeaveConfigureMedicationFlow } from '../../medicationSetup/leaveGuard/actions'
import type { WithMyCare } from '../../types'
import { LogModal } from '../components/LogModal'
import { LogAppointment } from './LogAppointment'

const MODAL = 'LOG_APPOINTMENT_MODAL'

function attendanceRequest({ status, appointmentId, appointmentType, time }: AppointmentItem) {
  if (status === 'LOGGED') return unlogAppointmentRequest({ appointmentId })
  if (status !== 'SCHEDULED')
    return updateAppointmentEventRequest({ appointmentId, status: 'SCHEDULED' })
  return logAppointmentRequest({ appointmentId, appointmentType, date: time })
}

function AppointmentModal({ appointment }: { appointment: AppointmentItem }) {
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()
  const openAppointment = useOpenAppointment()
  const enableNotes = !useSelector(getDisableNotes).appointments
  const { appointmentId, startDate, notes } = appointment
  /** The note as it was when its editor opened, until the new one is saved. */
  const [noteBefore, setNoteBefore] = useState<string | null>(null)
  const isTrue = useSelector((state: WithMyCare) => isAppointmentAsInModal(state, appointment))
  // What is being typed is not thrown away.
  useClosingUnless(MODAL, isTrue || noteBefore !== null)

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
    const note = notes ?? ''
    if (note === noteBefore) return setNoteBefore(null)
    const onEnd = (hasSucceeded: boolean) => {
      if (hasSucceeded) setNoteBefore(null)
    }
    dispatch(editAppointmentRequest({ appointmentId, notes: note, onEnd }))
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
    <LogModal due={startDate} onClose={close} testID="Log">
      <LogAppointment
        editMode={noteBefore !== null}
        enableNotes={enableNotes}
        isUpcomingDate={isDateAfter(startDate)}
        logAppointmentData={appointment}
        onChange={(typed) => dispatch(setLogAppointment({ notes: typed }))}
        onEditNotePress={() => setNoteBefore(notes ?? '')}
        onEditPress={edit}
        onNoteSave={saveNote}
        onSubmit={submit}
      />
    </LogModal>
  )
}

const isFilled = (record: LogAppointmentRecord): record is LogAppointmentRecord & AppointmentItem =>
  !!record.appointmentId && !!record.startDate

export function LogAppointmentContainer() {
  const record = useSelector(getLogAppointmentData)
  useClosingUnless(MODAL, isFilled(record))
  return isFilled(record) && <AppointmentModal key={record.appointmentId} appointment={record} />
}
