import { useSelector } from 'react-redux'

import { getCurrentLocale } from './selectors'

/** Draws its component again when the language changes, for texts taken from `I18n`. */
export const useLocale = () => useSelector(getCurrentLocale)
