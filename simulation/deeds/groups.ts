import { nat } from 'fast-check'

import { setLogMedicationGroup } from '@/schedule/events/actions'
import { getDoseGroupInModal } from '@/schedule/events/openModals'
import { logMedicationBulkRequest, unlogMedicationBulkRequest } from '@/schedule/events/requests'
import type { MedicationItem } from '@/schedule/events/types'
import { groupTime } from '@/schedule/logging/group/groupTime'
import { withSecondsOf } from '@/schedule/logging/takenTime'
import type { Patient } from '../patient'
import { dosesShownOn } from '../shown'
import { deed } from './deed'

/** The doses that are due at one time and stand alike, as one card shows them. */
function groupsShownOn({ phone }: Patient) {
  const groups = new Map<string, MedicationItem[]>()
  for (const dose of dosesShownOn(phone)) {
    const group = `${dose.date} ${dose.status}`
    groups.set(group, [...(groups.get(group) ?? []), dose])
  }
  return [...groups.values()].filter(([, second]) => second?.status !== 'SKIPPED' && second)
}

function takenTimeOf({ phone }: Patient, medications: MedicationItem[]) {
  phone.dispatch(setLogMedicationGroup({ medications }))
  const now = new Date()
  return withSecondsOf(now, groupTime(getDoseGroupInModal(phone.state)!, now.getTime())!)
}

async function takesGroup(patient: Patient, doses: MedicationItem[]) {
  const date = takenTimeOf(patient, doses)
  const says = { status: 'LOGGED', log: { date: date.toISOString() } }
  await patient.saves(
    doses.map(({ medicationEventId }) => ({ key: `dose ${medicationEventId}`, says })),
    logMedicationBulkRequest.succeeded,
    logMedicationBulkRequest({
      medicationEvents: doses.map(({ medicationEventId }) => ({ medicationEventId, notes: '' })),
      date,
    }),
  )
}

async function takesGroupBack(patient: Patient, doses: MedicationItem[]) {
  const medicationEvents = doses.map(({ medicationEventId }) => medicationEventId)
  await patient.saves(
    medicationEvents.map((id) => ({ key: `dose ${id}` })),
    unlogMedicationBulkRequest.succeeded,
    unlogMedicationBulkRequest({ medicationEvents }),
  )
}

export const groups = {
  /** Takes them, or takes that back. */
  pressesGroup: deed(nat(2), async (patient, index) => {
    const shown = groupsShownOn(patient)
    if (!shown.length) return
    const group = shown[index % shown.length]
    await (group[0].isLogged ? takesGroupBack : takesGroup)(patient, group)
  }),
}
