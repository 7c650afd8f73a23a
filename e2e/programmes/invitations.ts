import { patients } from '@backend/accounts/patients'
import type { Programme } from '@backend/programmes/programmes'
import type { Control } from '@e2e/support/Control'

/** Lets programmes invite the empty patient, in this order. */
export const invitedTo =
  (...programmes: Programme[]) =>
  async (control: Control) => {
    for (const { programId } of programmes) {
      await control.send('POST', `invitations/${patients.empty.email}`, { programId })
    }
  }
