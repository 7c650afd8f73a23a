import { enGB } from './catalogues/enGB'
import { enUS } from './catalogues/enUS'
import { findText } from './findText'
import { DEFAULT_LOCALE, processLocaleCode } from './locales'
import type { Texts } from './merge'
import { fillPlaceholders } from './placeholders'
import type { LocaleId, TextOptions, TranslationKey } from './types'

// A catalogue loads when its language is spoken.
const catalogueOf = (locale: LocaleId): Texts => (locale === 'en-us' ? enUS : enGB)

let activeLocale: LocaleId = DEFAULT_LOCALE

const find = (key: string, options?: TextOptions) =>
  findText(catalogueOf(activeLocale), key, options?.count) ??
  findText(catalogueOf(DEFAULT_LOCALE), key, options?.count)

/** The texts of the app in the language of the user. */
export const I18n = {
  /** The text of a key, as it stands in the catalogue: its placeholders are still open. */
  template: (key: TranslationKey, options?: TextOptions) => find(key, options) ?? key,

  t: (key: TranslationKey, options?: TextOptions) =>
    fillPlaceholders(I18n.template(key, options), options),

  /** Tells a key from a finished text where either may come, as in a failure's message. */
  isKey: (text: string): text is TranslationKey => find(text) !== undefined,

  // The names of days and months are the same in both languages.
  setLocale: (code: string) => {
    activeLocale = processLocaleCode(code)
  },

  getLocale: () => activeLocale,
}
