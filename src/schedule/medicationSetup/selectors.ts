import { getDisableNotes } from '@/accounts/user/selectors'
import type { WithUser } from '@/accounts/user/types'

export const getAreMedicationNotesDisabled = (state: WithUser) =>
  !!getDisableNotes(state).medications
