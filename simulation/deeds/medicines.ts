import { boolean, constant, nat, tuple } from 'fast-check'

import { endOfDeletion } from '@/core/requests/endOfDeletion'
import { changeConfirmed } from '@/core/requests/recordChangeEffects'
import type { RecordChange } from '@/core/requests/recordChangeEffects'
import { formatCalendarDate, formatTime } from '@/core/time/dates'
import { atClockTime } from '@/core/time/wallTime'
import { getTimezone } from '@/platform/device'
import {
  addMedication,
  clearMedicationToAddData,
  setMedicationToAddData,
} from '@/schedule/carePlan/actions'
import { parseMedicationData } from '@/schedule/carePlan/parseMedicationData'
import {
  addMedicationRequest,
  deleteMedicationRequest,
  editMedicationRequest,
} from '@/schedule/carePlan/requests'
import { getAllMedications } from '@/schedule/carePlan/selectors'
import type { MedicationRecord } from '@/schedule/carePlan/types'
import { getScheduleEvents } from '@/schedule/events/selectors'
import { isChanged } from '@/schedule/medicationSetup/form/isChanged'
import { medicationChange, medicationStop } from '@/schedule/medicationSetup/form/medicationChange'
import { openMedication } from '@/schedule/medicationSetup/form/openMedication'
import type { EditedValues } from '@/schedule/medicationSetup/types'
import { getHomeOrPhoneTimezone } from '@/schedule/timezone/selectors'
import type { Patient } from '../patient'
import { dueAt } from '../records'
import type { Fields } from '../records'
import { deed } from './deed'

async function addsMedicine(patient: Patient) {
  const name = `Tablet ${Date.now()}`
  const startDate = formatCalendarDate(Date.now())
  const plan = { frequency: 'DAILY', startDate, howToTake: 'WITH_FOOD', notes: '' } as const
  const { phone } = patient
  const isFirst = getAllMedications(phone.state).length === 0
  const due = dueAt(isFirst ? getTimezone() : getHomeOrPhoneTimezone(phone.state), ['12:00'])
  phone.dispatch(clearMedicationToAddData())
  await patient.fillsIn((isCorrected) => {
    const fields = { name, dosage: isCorrected ? '15' : '10', dosageUnit: 'mg', ...plan }
    return patient.saves(
      [{ says: { ...fields, due } }],
      addMedicationRequest.succeeded,
      setMedicationToAddData({ ...fields, times: ['12:00'] }),
      addMedication(),
    )
  })
}

/** How a change is sent, and what the medicine then says. */
type MedicineChange = { change?: RecordChange; says: Fields }
type Form = Parameters<typeof medicationChange>[0]

/** Typing what the form shows already is no change, and cannot be saved. */
function retyped(form: Form, typed: Partial<EditedValues>, says: Fields): MedicineChange {
  const { initialValues } = form.opened
  const values = { ...initialValues, ...typed }
  return {
    change: isChanged(values, initialValues) ? medicationChange(form, values) : undefined,
    says,
  }
}

function withDosage(form: Form, isCorrected: boolean) {
  const dosage = isCorrected ? '35' : '25'
  return retyped(form, { dosage }, { dosage })
}

function withFirstTime(form: Form, isCorrected: boolean) {
  const [first, ...others] = form.opened.initialValues.times
  const times = [atClockTime(first, isCorrected ? '07:15' : '09:30'), ...others]
  const due = dueAt(
    form.surroundings.zone,
    times.map((time) => formatTime(time)),
  )
  return retyped(form, { times }, { due })
}

/** Stops the medicine today, unless it has ended before. */
function withLastDay(form: Form, _: boolean, stored: Fields = {}) {
  const today = formatCalendarDate(Date.now())
  const [endDate] = [today, String(stored.endDate ?? today)].sort()
  return { change: medicationStop(form, [today, today]), says: { endDate } }
}

function formOf({ phone: { state } }: Patient, record: MedicationRecord): Form {
  const surroundings = { zone: getHomeOrPhoneTimezone(state), events: getScheduleEvents(state) }
  const opened = openMedication(parseMedicationData(record), surroundings, new Date())
  return { opened, surroundings, target: { medicationId: record.medicationId } }
}

const onListedMedicine = (
  happens: (patient: Patient, medicine: MedicationRecord, isLeftOpen: boolean) => Promise<unknown>,
  isMeant: (medicine: MedicationRecord) => boolean = () => true,
) =>
  deed(tuple(nat(3), boolean()), async (patient, [index, isLeftOpen]) => {
    const medicines = getAllMedications(patient.phone.state).filter(isMeant)
    if (medicines.length) await happens(patient, medicines[index % medicines.length], isLeftOpen)
  })

const isSame = (one: MedicationRecord) => (other: MedicationRecord) =>
  other.medicationId === one.medicationId

/** An open form follows what the phone hears of its medicine. */
const changesMedicine = (
  changeOf: (form: Form, isCorrected: boolean, stored?: Fields) => MedicineChange,
  isMeant?: (medicine: MedicationRecord) => boolean,
) =>
  onListedMedicine(async (patient, record, isLeftOpen) => {
    const key = `medicine ${record.medicationId}`
    let form = formOf(patient, record)
    await patient.fillsIn(async (isCorrected) => {
      const newer = getAllMedications(patient.phone.state).find(isSame(record))
      if (newer) form = formOf(patient, newer)
      const { change, says } = changeOf(form, isCorrected, patient.records[key])
      if (!change) return false
      return patient.saves(
        [{ key, says }],
        editMedicationRequest.succeeded,
        changeConfirmed(change),
      )
    }, isLeftOpen)
  }, isMeant)

export const medicines = {
  changesDosage: changesMedicine(withDosage),
  changesTimes: changesMedicine(withFirstTime, ({ frequency }) => frequency === 'DAILY'),
  // In another zone than the phone's, its last day may be another one.
  stopsMedicine: changesMedicine(withLastDay, ({ timezone }) => timezone === getTimezone()),
  addsMedicine: deed(constant(undefined), addsMedicine),
  deletesMedicine: onListedMedicine(async (patient, { medicationId }) =>
    patient.saves(
      [{ key: `medicine ${medicationId}` }],
      endOfDeletion(deleteMedicationRequest),
      deleteMedicationRequest({ medicationId }),
    ),
  ),
}
