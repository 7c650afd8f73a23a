import type { enGB } from './catalogues/enGB'

type CountForms = { one: string; other: string }

type KeysBelow<Group, Path extends string> = {
  [Name in keyof Group & string]: Group[Name] extends string
    ? `${Path}${Name}`
    : Group[Name] extends CountForms
      ? `${Path}${Name}` | KeysBelow<Group[Name], `${Path}${Name}.`>
      : KeysBelow<Group[Name], `${Path}${Name}.`>
}[keyof Group & string]

/** Every key that has a text, and every group of count forms. */
export type TranslationKey = KeysBelow<typeof enGB, ''>

export type LocaleId = 'en' | 'en-us'

/**
 * The values of a text's placeholders. `count` chooses among count forms, and `formattedCount`,
 * where there is one, is printed in its place.
 */
export type TextOptions = { count?: number } & Record<string, string | number | null | undefined>

export type LocalisationState = {
  currentLocale: LocaleId | null
  useSystemLocale: boolean
  /** The phone's languages, the most preferred first. */
  systemLocales: string[]
  /** The language of the user's territory was applied since the last sign-in. */
  isDefaultLocaleSet: boolean
}

export type WithLocalisation = { localisation: LocalisationState }
