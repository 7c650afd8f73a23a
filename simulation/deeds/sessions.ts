import { constant, constantFrom, tuple } from 'fast-check'

import { userAskedToSignOut } from '@/core/signIn/actions'
import { storedItems } from '@test/phoneServices'
import { faultsBetween } from '../changes'
import { interruptions } from '../interruptions'
import type { Patient } from '../patient'
import { email, neighbour, recordsOf } from '../records'
import { deed } from './deed'

async function signsOutAndIn(patient: Patient) {
  await patient.phone.does(userAskedToSignOut())
  await patient.signsIn()
}

/** A backend that is down ends the session. */
async function isSignedOut(patient: Patient) {
  patient.line.condition = 'good'
  await patient.control.fail({ path: '/_health', status: 503, times: 1 })
  await patient.phone.leave()
  await patient.phone.comeBack()
  await patient.signsIn()
}

/** Nothing on the phone tells the next user of the last. */
function tracesOn({ phone }: Patient) {
  const kept = JSON.stringify([phone.state, ...storedItems.values()])
  return [email, 'Okafor', 'Letrozole', 'Morphine', 'Tablet', 'Ward']
    .filter((trace) => kept.includes(trace))
    .map((trace) => `"${trace}" is left for the next user`)
}

async function lendsPhone(patient: Patient) {
  const before = await recordsOf(patient.control, neighbour.email)
  await patient.phone.does(userAskedToSignOut())
  await patient.signsIn(neighbour)
  patient.complain(tracesOn(patient))
  patient.answers = {}
  const after = await recordsOf(patient.control, neighbour.email)
  patient.complain(faultsBetween(before, after, [], true))
  await signsOutAndIn(patient)
}

const kinds = constantFrom(...(Object.keys(interruptions) as (keyof typeof interruptions)[]))
/** Milliseconds after a press. */
const moments = constantFrom(50, 150, 400, 900)

export const sessions = {
  signsOutAndIn: deed(constant(undefined), signsOutAndIn),
  isSignedOut: deed(constant(undefined), isSignedOut),
  lendsPhone: deed(constant(undefined), lendsPhone),
  willBeInterrupted: deed(tuple(kinds, moments), async (patient, [kind, after]) => {
    patient.interruption = { ...interruptions[kind], after }
  }),
}
