import { userAskedToSignOut } from '@/core/signIn/actions'
import type { Patient } from './patient'
import type { Phone } from './phone'

/** What ends a save before its end, and what the patient does then. */
export type Interruption = {
  happens: (phone: Phone) => Promise<unknown>
  recovers: (patient: Patient) => Promise<unknown>
}

export const interruptions = {
  'the app ends': {
    happens: (phone) => phone.crash(),
    recovers: (patient) => patient.startsPhone(),
  },
  'the patient signs out': {
    happens: (phone) => phone.does(userAskedToSignOut()),
    recovers: (patient) => patient.signsIn(),
  },
} satisfies Record<string, Interruption>
