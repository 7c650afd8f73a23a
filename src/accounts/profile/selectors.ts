import type { WithCompleteProfile } from './types'

export const getSelectedTerritory = ({ completeProfile }: WithCompleteProfile) =>
  completeProfile.selectedTerritory
