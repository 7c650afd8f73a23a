import type { Territory } from './territories'
import type { LocaleId } from './types'

export const DEFAULT_LOCALE: LocaleId = 'en'

export const territoryLocales: Record<Territory, LocaleId> = { UK_IRE: 'en', US: 'en-us' }

/** How a territory writes a day. */
export const territoryDateFormats: Record<Territory, string> = {
  UK_IRE: 'DD/MM/YYYY',
  US: 'MM/DD/YYYY',
}

/** The language in which the app serves a language tag. */
export const processLocaleCode = (code: string): LocaleId =>
  code.toLowerCase() === 'en-us' ? 'en-us' : DEFAULT_LOCALE
