import { createReducer } from '@reduxjs/toolkit'

import {
  biometricsModalShown,
  disableBiometricsForUser,
  enableBiometricsForUser,
  setReadyToShowBiometricsModal,
} from './actions'
import type { BiometricSettingsState } from './types'

const initialState: BiometricSettingsState = {
  usersWithBiometrics: [],
  isBiometricsModalShown: false,
  readyToShowBiometricsModal: false,
}

export const settingsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(enableBiometricsForUser, ({ usersWithBiometrics }, { payload: email }) => {
      if (!usersWithBiometrics.includes(email)) usersWithBiometrics.push(email)
    })
    .addCase(disableBiometricsForUser, (state, { payload: email }) => {
      state.usersWithBiometrics = state.usersWithBiometrics.filter((user) => user !== email)
    })
    .addCase(biometricsModalShown, (state) => {
      state.isBiometricsModalShown = true
    })
    .addCase(setReadyToShowBiometricsModal, (state, { payload }) => {
      state.readyToShowBiometricsModal = payload
    }),
)
