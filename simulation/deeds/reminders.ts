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
import { logsDoseElsewhere, openDosesOf } from './elsewhere'

function dosesInModal({ state }: Phone) {
  const modal = getCurrentModal(state)
  if (modal === 'LOG_MEDICATION_GROUP_MODAL') return getDoseGroupInModal(state)?.medications ?? []
  const dose = modal === 'LOG_MEDICATION_MODAL' && getDoseInModal(state)
  return dose ? [dose] : []
}

const isOf = (id?: string) => (dose: { medicationEventId: string | null }) =>
  dose.medicationEventId === id

/** The next reminder of a dose, once it has come. */
async function comingReminder(patient: Patient) {
  const { state } = patient.phone
  const [reminder] = nextReminders(
    getPushNotificationsSchedule(state),
    Date.now(),
    device.os,
  ).filter(({ data }) => data.eventType === 'medication')
  if (reminder) await patient.waits(reminder.timestamp - Date.now())
  return reminder
}

/**
 * The modal that opens must be up to date, even if another phone has logged the dose meanwhile, or
 * one that is due with it. An open dose must be in it.
 */
async function presses(patient: Patient, { data }: { data: { itemId: string } }) {
  const { phone, line } = patient
  // A line that loses an answer is good afterwards, but the answer may have been the schedule's.
  const hearsAll = line.isGood || line.condition === 'slow'
  await phone.does(reminderPressed({ data }))
  if (hearsAll) {
    const shown = dosesInModal(phone)
    const wrong = shown.filter(
      ({ medicationEventId, status }) =>
        status !== (patient.records[`dose ${medicationEventId}`]?.status ?? 'SCHEDULED'),
    )
    patient.complain(wrong.map((dose) => `the reminder opens ${JSON.stringify(dose)}`))
    const isOpen = (await openDosesOf(patient)).some(isOf(data.itemId))
    if (isOpen && !shown.some(isOf(data.itemId)))
      patient.complain([`the reminder does not open ${data.itemId}`])
  }
  patient.complain(faultsOfModals(phone, []))
}

async function pressesReminder(patient: Patient) {
  const reminder = await comingReminder(patient)
  if (reminder) await presses(patient, reminder)
}

/** A carer has just logged a dose that is due with it, and the modal opens before the phone hears. */
async function pressesReminderOfRest(patient: Patient) {
  const reminder = await comingReminder(patient)
  const open = await openDosesOf(patient)
  const dose = open.find(isOf(reminder?.data.itemId))
  const other = open.find((one) => one !== dose && one.date === dose?.date)
  if (!other) return
  await logsDoseElsewhere(patient, other)
  const { line } = patient
  const { isGood } = line
  if (isGood) line.condition = 'slow'
  await presses(patient, reminder)
  if (isGood) line.condition = 'good'
}

export const reminders = {
  pressesReminder: deed(constant(undefined), pressesReminder),
  pressesReminderOfRest: deed(constant(undefined), pressesReminderOfRest),
}
