import type { WithLocalisation } from './types'

export const getCurrentLocale = ({ localisation }: WithLocalisation) => localisation.currentLocale
export const getShouldUseSystemLocale = ({ localisation }: WithLocalisation) =>
  localisation.useSystemLocale ?? true
export const isDefaultLocaleSet = ({ localisation }: WithLocalisation) =>
  localisation.isDefaultLocaleSet
