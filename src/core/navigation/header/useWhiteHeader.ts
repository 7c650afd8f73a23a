import type { TranslationKey } from '@/i18n/types'
import { useStackScreenOptions } from './useStackScreenOptions'
import type { HeaderChoices } from './useStackScreenOptions'

/** The header of most screens. */
export const useWhiteHeader = (title?: TranslationKey, choices?: HeaderChoices) =>
  useStackScreenOptions({ title, headerBackgroundColor: 'background_white', ...choices })
