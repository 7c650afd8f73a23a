/** Which users of this phone unlock with their finger or face. It outlives every sign-out. */
export type BiometricSettingsState = {
  usersWithBiometrics: string[]
  isBiometricsModalShown: boolean
  readyToShowBiometricsModal: boolean
}

export type WithBiometricSettings = { settings: BiometricSettingsState }
