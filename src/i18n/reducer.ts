import { createReducer } from '@reduxjs/toolkit'

import {
  setCurrentLocale,
  setIsDefaultLocaleSet,
  setShouldUseSystemLocale,
  setSystemLocales,
} from './actions'
import type { LocalisationState } from './types'

const initialState: LocalisationState = {
  currentLocale: null,
  useSystemLocale: true,
  systemLocales: [],
  isDefaultLocaleSet: false,
}

export const localisationReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setCurrentLocale, (state, { payload }) => {
      state.currentLocale = payload
    })
    .addCase(setShouldUseSystemLocale, (state, { payload }) => {
      state.useSystemLocale = payload
    })
    .addCase(setSystemLocales, (state, { payload }) => {
      state.systemLocales = payload
    })
    .addCase(setIsDefaultLocaleSet, (state, { payload }) => {
      state.isDefaultLocaleSet = payload
    }),
)
