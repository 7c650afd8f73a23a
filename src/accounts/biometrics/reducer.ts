import { createReducer } from '@reduxjs/toolkit'

import { isSameAddress } from '../user/keptEmail'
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

const without = (email: string, users: string[]) =>
  users.filter((user) => !isSameAddress(user, email))

export const settingsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(enableBiometricsForUser, (state, { payload: email }) => {
      state.usersWithBiometrics = [...without(email, state.usersWithBiometrics), email]
    })
    .addCase(disableBiometricsForUser, (state, { payload: email }) => {
      state.usersWithBiometrics = without(email, state.usersWithBiometrics)
    })
    .addCase(biometricsModalShown, (state) => {
      state.isBiometricsModalShown = true
    })
    .addCase(setReadyToShowBiometricsModal, (state, { payload }) => {
      state.readyToShowBiometricsModal = payload
    }),
)
