import { constantFrom, nat } from 'fast-check'

import { formatCalendarDate } from '@/core/time/dates'
import type { MedicationRecord } from '@/schedule/carePlan/types'
import { daysFrom } from '@/schedule/events/windows'
import { getLogDate } from '@/tracking/log/logDates'
import { logTypeOf } from '@backend/tracking/logTypes'
import type { Patient } from '../patient'
import { email, planOf, ZONE } from '../records'
import { deed } from './deed'

/** What the patient or a carer does on another phone, which this one does not hear of. */
async function logsDose(patient: Patient, index: number) {
  const plan = await planOf(patient.control, daysFrom(Date.now()))
  const open = plan.medication_events.filter(
    ({ status, medication }) => status === 'SCHEDULED' && medication.frequency !== 'AS_NEEDED',
  )
  if (!open.length) return
  const { medicationEventId: id } = open[index % open.length]
  const date = new Date().toISOString()
  await patient.doesElsewhere(
    { key: `dose ${id}`, says: { status: 'LOGGED', log: { date } } },
    'POST',
    `medication-events/${id}/log`,
    { date, timezone: ZONE },
  )
}

async function feels(patient: Patient, value: string) {
  const date = getLogDate(formatCalendarDate(Date.now()))
  const { logTypeId } = logTypeOf('FEELING')
  const log = { data: { value }, date }
  await patient.doesElsewhere({ says: { logTypeId, ...log } }, 'POST', 'logs', [
    { logTypeIdentifier: 'FEELING', ...log },
  ])
}

async function deletesMedicine(patient: Patient, index: number) {
  const medicines: MedicationRecord[] = await patient.control.sendAs(
    email,
    'GET',
    'api/v1/current/medications',
  )
  if (!medicines.length) return
  const { medicationId: id } = medicines[index % medicines.length]
  await patient.doesElsewhere({ key: `medicine ${id}` }, 'DELETE', `medications/${id}`)
}

export const elsewhere = {
  deletesMedicineElsewhere: deed(nat(3), deletesMedicine),
  logsDoseElsewhere: deed(nat(2), logsDose),
  feelsElsewhere: deed(constantFrom('0.55'), feels),
}
