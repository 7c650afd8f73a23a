import { userAskedToSignOut } from '@/core/signIn/actions'
import type { Patient } from './patient'
import type { Phone } from './phone'

/** What comes in the middle of a save, and what the patient does then. */
export type Interruption = {
  happens: (phone: Phone) => Promise<unknown>
  recovers: (patient: Patient) => Promise<unknown>
}

export const interruptions = {
  'the app is left for a moment': {
    happens: async (phone) => {
      await phone.leave()
      await phone.comeBack()
    },
    recovers: (patient) => patient.returnsAfter(0),
  },
  'the app ends': {
    happens: (phone) => phone.crash(),
    recovers: (patient) => patient.startsPhone(),
  },
  'the patient signs out': {
    happens: (phone) => phone.does(userAskedToSignOut()),
    recovers: (patient) => patient.signsIn(),
  },
} satisfies Record<string, Interruption>
