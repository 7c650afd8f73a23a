import { onEvery } from '@/core/effects/listeners'
import { put, select } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { setCurrentLocale, setIsDefaultLocaleSet, setShouldUseSystemLocale } from '@/i18n/actions'
import { I18n } from '@/i18n/I18n'
import { territoryLocales } from '@/i18n/locales'
import { isDefaultLocaleSet } from '@/i18n/selectors'
import { getUserDetailsRequest } from '../user/requests'
import type { CurrentUserRecord } from '../user/types'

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
