import { constant, nat } from 'fast-check'

import { endOfDeletion } from '@/core/requests/endOfDeletion'
import { changeConfirmed } from '@/core/requests/saveOnNewest'
import { formatCalendarDate } from '@/core/time/dates'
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
import { edited } from '@/schedule/medicationSetup/form/medicationChange'
import { openMedication } from '@/schedule/medicationSetup/form/openMedication'
import { getHomeOrPhoneTimezone } from '@/schedule/timezone/selectors'
import type { Patient } from '../patient'
import { deed } from './deed'

async function addsMedicine(patient: Patient) {
  const name = `Tablet ${Date.now()}`
  const startDate = formatCalendarDate(Date.now())
  const plan = { frequency: 'DAILY', startDate, howToTake: 'WITH_FOOD', notes: '' } as const
  patient.phone.dispatch(clearMedicationToAddData())
  await patient.fillsIn((isCorrected) => {
    const fields = { name, dosage: isCorrected ? '15' : '10', dosageUnit: 'mg', ...plan }
    return patient.saves(
      [{ says: { ...fields, schedule: { times: ['12:00:00'] } } }],
      addMedicationRequest.succeeded,
      setMedicationToAddData({ ...fields, times: ['12:00'] }),
      addMedication(),
    )
  })
}

const onListedMedicine = (
  happens: (patient: Patient, medicine: MedicationRecord) => Promise<unknown>,
) =>
  deed(nat(3), async (patient, index) => {
    const medicines = getAllMedications(patient.phone.state)
    if (medicines.length) await happens(patient, medicines[index % medicines.length])
  })

async function changesDosage(patient: Patient, record: MedicationRecord) {
  const { state } = patient.phone
  const { medicationId } = record
  const surroundings = { zone: getHomeOrPhoneTimezone(state), events: getScheduleEvents(state) }
  const opened = openMedication(parseMedicationData(record), surroundings, new Date())
  const dosage = String(Number(record.dosage) + 5)
  const form = { opened, surroundings, target: { medicationId } }
  await patient.saves(
    [{ key: `medicine ${medicationId}`, says: { dosage } }],
    editMedicationRequest.succeeded,
    changeConfirmed(edited(form, { ...opened.initialValues, dosage })),
  )
}

export const medicines = {
  changesDosage: onListedMedicine(changesDosage),
  addsMedicine: deed(constant(undefined), addsMedicine),
  deletesMedicine: onListedMedicine(async (patient, { medicationId }) =>
    patient.saves(
      [{ key: `medicine ${medicationId}` }],
      endOfDeletion(deleteMedicationRequest),
      deleteMedicationRequest({ medicationId }),
    ),
  ),
}
