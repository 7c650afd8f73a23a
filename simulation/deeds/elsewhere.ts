import { constant, constantFrom, nat } from 'fast-check'

import type { TemperatureUnitId } from '@/accounts/user/units'
import { formatCalendarDate } from '@/core/time/dates'
import { toInstant } from '@/core/time/instants'
import { formatMedicationData } from '@/schedule/carePlan/formatMedicationData'
import { parseMedicationData } from '@/schedule/carePlan/parseMedicationData'
import type { MedicationEvent } from '@/schedule/events/types'
import { daysFrom } from '@/schedule/events/windows'
import { getLogDate } from '@/tracking/log/logDates'
import { logTypeOf } from '@backend/tracking/logTypes'
import type { Patient } from '../patient'
import { email, medicinesOf, planOf, ZONE } from '../records'
import type { Fields } from '../records'
import { deed } from './deed'

/** Today's doses that are still to be taken, whatever this phone has heard of them. */
export async function openDosesOf({ control }: Patient) {
  const plan = await planOf(control, daysFrom(Date.now()))
  return plan.medication_events.filter(
    ({ status, medication }) => status === 'SCHEDULED' && medication.frequency !== 'AS_NEEDED',
  )
}

/** What the patient or a carer does on another phone, which this one does not hear of. */
export async function logsDoseElsewhere(
  patient: Patient,
  { medicationEventId: id }: MedicationEvent,
) {
  const date = new Date().toISOString()
  await patient.doesElsewhere(
    { key: `dose ${id}`, says: { status: 'LOGGED', log: { date } } },
    'POST',
    `medication-events/${id}/log`,
    { date, timezone: ZONE },
  )
}

async function logsAnyDose(patient: Patient, index: number) {
  const open = await openDosesOf(patient)
  if (open.length) await logsDoseElsewhere(patient, open[index % open.length])
}

async function feels(patient: Patient, value: string) {
  const date = getLogDate(formatCalendarDate(Date.now()))
  const { logTypeId } = logTypeOf('FEELING')
  const log = { data: { value }, date }
  await patient.doesElsewhere({ says: { logTypeId, ...log } }, 'POST', 'logs', [
    { logTypeIdentifier: 'FEELING', ...log },
  ])
}

/** As the form of a phone sends it, without a change. */
async function bodyOfMedicine({ control }: Patient, { medicationId }: Fields) {
  const record = (await medicinesOf(control)).find((one) => one.medicationId === medicationId)!
  return formatMedicationData({
    ...parseMedicationData(record),
    completeMedication: true,
    untouchedPlan: record,
  })
}

const paths = { medicine: 'medications', appointment: 'appointments', log: 'logs' }

/** Changes a record, or deletes it, although it may be open here. */
const onRecord = (kind: keyof typeof paths, changeOf?: (record: Fields) => Fields) =>
  deed(nat(3), async (patient, index) => {
    const keys = Object.keys(patient.records).filter((key) => key.startsWith(`${kind} `))
    if (!keys.length) return
    const key = keys[index % keys.length]
    const path = `${paths[kind]}/${key.slice(kind.length + 1)}`
    const record = patient.records[key]!
    const says = changeOf?.(record)
    const sent = kind === 'medicine' ? await bodyOfMedicine(patient, record) : record
    const [method, body] = says ? ['PATCH', { ...sent, ...says }] : ['DELETE']
    await patient.doesElsewhere({ key, says }, method, path, body)
  })

async function changesFlag(patient: Patient) {
  const { flags = [] } = (await patient.control.account(email)).record
  const key = 'RESEARCH'
  const value = toInstant(Date.now())
  await patient.doesElsewhere({ key: `flag ${key}`, says: { value } }, 'POST', 'current/flags', [
    ...flags.filter((flag) => flag?.key !== key),
    { key, value },
  ])
}

/** A phone that stays in front goes on in the unit that it knows. */
async function choosesUnit(patient: Patient, temperatureUnit: TemperatureUnitId) {
  const change = { key: 'account', says: { temperatureUnit } }
  await patient.doesElsewhere(change, 'PATCH', 'current', { temperatureUnit })
  await patient.returnsAfter(0)
}

export const elsewhere = {
  changesMedicineElsewhere: onRecord('medicine', () => ({ notes: 'With water' })),
  changesAppointmentElsewhere: onRecord('appointment', () => ({ notes: 'Bring a list' })),
  changesLogElsewhere: onRecord('log', ({ data }) => ({
    data: { ...Object(data), notes: 'Mild' },
  })),
  deletesMedicineElsewhere: onRecord('medicine'),
  deletesAppointmentElsewhere: onRecord('appointment'),
  deletesLogElsewhere: onRecord('log'),
  changesFlagElsewhere: deed(constant(undefined), changesFlag),
  logsDoseElsewhere: deed(nat(2), logsAnyDose),
  choosesUnitElsewhere: deed(constantFrom<TemperatureUnitId[]>('fahrenheit'), choosesUnit),
  feelsElsewhere: deed(constantFrom('0.55'), feels),
}
