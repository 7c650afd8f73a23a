import { createAction } from '@reduxjs/toolkit'

export const enableBiometricsForUser = createAction<string>('ENABLE_BIOMETRICS_FOR_USER')
export const disableBiometricsForUser = createAction<string>('DISABLE_BIOMETRICS_FOR_USER')
/** The one-time offer of biometric unlock was made on this phone. */
export const biometricsModalShown = createAction('BIOMETRICS_MODAL_SHOWN')
export const setReadyToShowBiometricsModal = createAction<boolean>(
  'SET_READY_TO_SHOW_BIOMETRICS_MODAL',
)
/** Turns biometric unlock on or off; a failure hands back the value that still holds. */
export const toggleBiometricsForUser = createAction<{
  email: string
  value: boolean
  onFailCallback: (value: boolean) => void
}>('TOGGLE_BIOMETRICS_FOR_USER')
