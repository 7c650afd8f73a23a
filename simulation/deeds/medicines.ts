import { constant, nat } from 'fast-check'

import { endOfDeletion } from '@/core/requests/endOfDeletion'
import { formatCalendarDate } from '@/core/time/dates'
import {
  addMedication,
  clearMedicationToAddData,
  setMedicationToAddData,
} from '@/schedule/carePlan/actions'
import { addMedicationRequest, deleteMedicationRequest } from '@/schedule/carePlan/requests'
import { getAllMedications } from '@/schedule/carePlan/selectors'
import type { MedicationRecord } from '@/schedule/carePlan/types'
import type { Patient } from '../patient'
import { deed } from './deed'

async function addsMedicine(patient: Patient) {
  const name = `Tablet ${Date.now()}`
  const plan = { frequency: 'DAILY', startDate: formatCalendarDate(Date.now()), notes: '' } as const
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

export const medicines = {
  addsMedicine: deed(constant(undefined), addsMedicine),
  deletesMedicine: onListedMedicine(async (patient, { medicationId }) =>
    patient.saves(
      [{ key: `medicine ${medicationId}` }],
      endOfDeletion(deleteMedicationRequest),
      deleteMedicationRequest({ medicationId }),
    ),
  ),
}
