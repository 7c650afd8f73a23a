import { useSelector } from 'react-redux'

import { useWhiteHeader } from '@/core/navigation/header/useWhiteHeader'
import { getProgramToConsentTo } from './selectors'

/** The consent screen is left by an answer, unless there is nothing to answer. */
export function useConsentScreenOptions() {
  const isEmpty = !useSelector(getProgramToConsentTo)
  return useWhiteHeader('app.settings.programConsent.screenHeader', {
    showLeftButton: isEmpty,
    gestureEnabled: isEmpty,
  })
}
