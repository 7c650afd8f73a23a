import { createAction } from '@reduxjs/toolkit'

import type { LocaleId } from './types'

export const setCurrentLocale = createAction<LocaleId>('SET_CURRENT_LOCALE')
export const setShouldUseSystemLocale = createAction<boolean>('SET_SHOULD_USE_SYSTEM_LOCALE')
export const setSystemLocales = createAction<string[]>('SET_SYSTEM_LOCALES')
export const setIsDefaultLocaleSet = createAction<boolean>('SET_IS_DEFAULT_LOCALE_SET')
