import { useMemo } from 'react'
import { useDispatch } from 'react-redux'

import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { setCurrentModal, setModal } from '@/core/modals/actions'
import type { ModalId } from '@/core/modals/modalIds'
import {
  resetLogAppointment,
  resetLogMedication,
  setLogAppointment,
  setLogMedication,
  setLogMedicationGroup,
} from '../../events/actions'
import type { AppointmentItem, DoseGroup, MedicationItem } from '../../events/types'
import type { LoggableItem } from '../cards/cardState'

/** What a press on a card opens. The handlers never change, so that they redraw no card. */
export function useCardPresses() {
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()

  return useMemo(() => {
    const open = (modal: ModalId) => requestAnimationFrame(() => dispatch(setCurrentModal(modal)))

    function openAppointment(item: AppointmentItem) {
      trackEvent('pressedAppointmentScheduleItem', {
        'Item id': item.appointmentId,
        'Item name': item.appointmentType,
      })
      // The record is merged into, and would keep the note of the appointment opened before.
      dispatch(resetLogAppointment())
      dispatch(setLogAppointment(item))
      open('LOG_APPOINTMENT_MODAL')
    }

    function openDose(item: MedicationItem) {
      trackEvent('pressedMedicationScheduleItem', {
        'Event Id': item.medicationEventId,
        'Item Id': item.medication.medicationId,
        'Item name': item.title,
      })
      dispatch(setLogMedication(item))
      open('LOG_MEDICATION_MODAL')
    }

    return {
      onItemPress(item: LoggableItem) {
        const type: string = item.type
        dispatch(resetLogMedication())
        if (item.type === 'appointment') openAppointment(item)
        else if (item.type === 'medication') openDose(item)
        else
          trackEvent('pressedUnknownScheduleItem', { 'Schedule item type': `UNKNOWN! Got ${type}` })
      },
      onSaveReportPress() {
        trackEvent('clickAppointmentSummaryReport')
        requestAnimationFrame(() => dispatch(setModal('SEND_PERSONAL_REPORT_MODAL')))
      },
      onMedGroupPress(group: DoseGroup) {
        trackEvent('pressedMedGroup')
        dispatch(setLogMedicationGroup(group))
        open('LOG_MEDICATION_GROUP_MODAL')
      },
    }
  }, [dispatch, trackEvent])
}
