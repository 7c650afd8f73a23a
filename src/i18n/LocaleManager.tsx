import { useLayoutEffect, useState } from 'react'
import type { PropsWithChildren } from 'react'
import { useDispatch, useStore } from 'react-redux'

import { getLanguageTags } from '@/platform/device'
import { setCurrentLocale, setSystemLocales } from './actions'
import { I18n } from './I18n'
import { processLocaleCode } from './locales'
import { getCurrentLocale, getShouldUseSystemLocale } from './selectors'
import type { WithLocalisation } from './types'

/** Brings the texts to the chosen language, or the phone's, each time the app comes to the front. */
export function LocaleManager({ appState, children }: PropsWithChildren<{ appState: string }>) {
  const [isReady, setIsReady] = useState(false)
  const store = useStore<WithLocalisation>()
  const dispatch = useDispatch()

  useLayoutEffect(() => {
    const applyLocale = () => {
      const chosen = getCurrentLocale(store.getState())
      if (chosen && !getShouldUseSystemLocale(store.getState())) return I18n.setLocale(chosen)
      const languages = getLanguageTags()
      const locale = processLocaleCode(languages[0] ?? '')
      I18n.setLocale(locale)
      if (locale !== chosen) dispatch(setCurrentLocale(locale))
      dispatch(setSystemLocales(languages))
    }
    if (appState === 'active') applyLocale()
    setIsReady(true)
  }, [appState, dispatch, store])

  return isReady ? children : null
}
