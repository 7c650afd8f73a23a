import { getUserDetailsRequest } from '@/accounts/user/requests'
import type { CurrentUserRecord } from '@/accounts/user/types'
import { onEvery } from '@/core/effects/listeners'
import { put, select } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { setCurrentLocale, setIsDefaultLocaleSet, setShouldUseSystemLocale } from './actions'
import { I18n } from './I18n'
import { territoryLocales } from './locales'
import { isDefaultLocaleSet } from './selectors'

/** After a sign-in the app speaks the language of the user's territory, once. */
export function* applyTerritoryLocale({ territory }: CurrentUserRecord): Steps {
  const locale = territory && territoryLocales[territory.code]
  if (!locale || (yield* select(isDefaultLocaleSet))) return
  I18n.setLocale(locale)
  yield* put(setShouldUseSystemLocale(false))
  yield* put(setCurrentLocale(locale))
  yield* put(setIsDefaultLocaleSet(true))
}

export function* localisationSaga(): Steps {
  yield* onEvery(getUserDetailsRequest.succeeded, ({ response }) =>
    applyTerritoryLocale(response.data),
  )
}
