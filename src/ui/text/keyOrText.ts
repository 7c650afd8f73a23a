import { I18n } from '@/i18n/I18n'

/** The source of a `LocalisedText` whose text may be a key or a finished text, as a failure's. */
export const keyOrText = (text: string) =>
  I18n.isKey(text) ? { translationKey: text } : { verbatim: text }

/** What such a text, or a number, reads as. */
export const shownText = (text: string | number) =>
  typeof text === 'string' && I18n.isKey(text) ? I18n.t(text) : String(text)
