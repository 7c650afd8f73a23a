import { constant } from 'fast-check'

import { getCurrentModal } from '@/core/modals/selectors'
import { reminderPressed } from '@/notifications/reminders/actions'
import { nextReminders } from '@/notifications/reminders/nextReminders'
import { getPushNotificationsSchedule } from '@/notifications/selectors'
import { device } from '@/platform/device'
import { getDoseGroupInModal, getDoseInModal } from '@/schedule/events/openModals'
import { faultsOfModals } from '../modals'
import type { Patient } from '../patient'
import type { Phone } from '../phone'
import { deed } from './deed'

function dosesInModal({ state }: Phone) {
  const modal = getCurrentModal(state)
  if (modal === 'LOG_MEDICATION_GROUP_MODAL') return getDoseGroupInModal(state)?.medications ?? []
  const dose = modal === 'LOG_MEDICATION_MODAL' && getDoseInModal(state)
  return dose ? [dose] : []
}

/** The modal that opens must be up to date, even if another phone has logged the dose meanwhile. */
async function pressesReminder(patient: Patient) {
  const { phone, line } = patient
  const [reminder] = nextReminders(
    getPushNotificationsSchedule(phone.state),
    Date.now(),
    device.os,
  ).filter(({ data }) => data.eventType === 'medication')
  if (!reminder) return
  await patient.waits(reminder.timestamp - Date.now())
  // A line that loses an answer is good afterwards, but the answer may have been the schedule's.
  const { isGood } = line
  await phone.does(reminderPressed({ data: reminder.data }))
  const wrong = dosesInModal(phone).filter(
    ({ medicationEventId, status }) =>
      status !== (patient.records[`dose ${medicationEventId}`]?.status ?? 'SCHEDULED'),
  )
  if (isGood) patient.complain(wrong.map((dose) => `the reminder opens ${JSON.stringify(dose)}`))
  patient.complain(faultsOfModals(phone, []))
}

export const reminders = { pressesReminder: deed(constant(undefined), pressesReminder) }
