import type { Territory } from './territories'
import type { WithLocalisation } from './types'

/** The profile holds the territory; here only how it writes and reads texts counts. */
type WithTerritory = { completeProfile: { selectedTerritory: Territory | null } }

export const getSelectedTerritory = ({ completeProfile }: WithTerritory) =>
  completeProfile.selectedTerritory
export const getCurrentLocale = ({ localisation }: WithLocalisation) => localisation.currentLocale
export const getShouldUseSystemLocale = ({ localisation }: WithLocalisation) =>
  localisation.useSystemLocale ?? true
export const isDefaultLocaleSet = ({ localisation }: WithLocalisation) =>
  localisation.isDefaultLocaleSet
