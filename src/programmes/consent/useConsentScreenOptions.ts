import { useSelector } from 'react-redux'

import { useStackScreenOptions } from '@/core/navigation/header/useStackScreenOptions'
import { getProgramToConsentTo } from './selectors'

/** The consent screen is left by an answer, unless there is nothing to answer. */
export function useConsentScreenOptions() {
  const isEmpty = !useSelector(getProgramToConsentTo)
  return useStackScreenOptions({
    title: 'app.settings.programConsent.screenHeader',
    headerBackgroundColor: 'background_white',
    showLeftButton: isEmpty,
    gestureEnabled: isEmpty,
  })
}
