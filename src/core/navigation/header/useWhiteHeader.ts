import { useStackScreenOptions } from './useStackScreenOptions'
import type { HeaderChoices } from './useStackScreenOptions'

/** The header of most screens. */
export const useWhiteHeader = (title?: string, choices?: HeaderChoices) =>
  useStackScreenOptions({ title, headerBackgroundColor: 'background_white', ...choices })
