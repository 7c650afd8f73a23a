import { boolean, constantFrom, tuple } from 'fast-check'

import { userAskedToSignOut } from '@/core/signIn/actions'
import { storedItems } from '@test/phoneServices'
import { faultsBetween } from '../changes'
import { interruptions } from '../interruptions'
import type { Patient } from '../patient'
import { email, neighbour, recordsOf } from '../records'
import { deed } from './deed'

/** A backend that is down ends the session too. */
async function signsOut({ phone, line, control }: Patient, isForced: boolean) {
  if (!isForced) return phone.does(userAskedToSignOut())
  line.condition = 'good'
  await control.fail({ path: '/_health', status: 503, times: 1 })
  await phone.leave()
  await phone.comeBack()
}

async function signsOutAndIn(patient: Patient, isForced: boolean) {
  await signsOut(patient, isForced)
  await patient.signsIn()
}

/** Nothing on the phone tells the next user of the last. */
function tracesOn({ phone }: Patient) {
  const kept = JSON.stringify([phone.state, ...storedItems.values()])
  return [email, 'Okafor', 'Letrozole', 'Morphine', 'Tablet', 'Ward']
    .filter((trace) => kept.includes(trace))
    .map((trace) => `"${trace}" is left for the next user`)
}

async function lendsPhone(patient: Patient, isForced: boolean) {
  const before = await recordsOf(patient.control, neighbour.email)
  await signsOut(patient, isForced)
  await patient.signsIn(neighbour)
  patient.complain(tracesOn(patient))
  patient.answers = {}
  const after = await recordsOf(patient.control, neighbour.email)
  patient.complain(faultsBetween(before, after, [], true))
  await signsOutAndIn(patient, isForced)
}

const kinds = constantFrom(...(Object.keys(interruptions) as (keyof typeof interruptions)[]))
/** Milliseconds after a press. */
const moments = constantFrom(50, 150, 400, 900)

export const sessions = {
  signsOutAndIn: deed(boolean(), signsOutAndIn),
  lendsPhone: deed(boolean(), lendsPhone),
  willBeInterrupted: deed(tuple(kinds, moments), async (patient, [kind, after]) => {
    patient.interruption = { ...interruptions[kind], after }
  }),
}
