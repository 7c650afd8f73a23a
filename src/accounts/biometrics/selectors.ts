import { getUserEmail } from '../user/selectors'
import type { WithUser } from '../user/types'
import type { WithBiometricSettings } from './types'

export const getUsersEnrolledWithBiometrics = ({ settings }: WithBiometricSettings) =>
  settings.usersWithBiometrics

export const getIsBiometricsModalShown = ({ settings }: WithBiometricSettings) =>
  settings.isBiometricsModalShown

export const getReadyToShowBiometricsModal = ({ settings }: WithBiometricSettings) =>
  settings.readyToShowBiometricsModal

export const getIsCurrentUserEnrolledWithBiometrics = (state: WithBiometricSettings & WithUser) =>
  getUsersEnrolledWithBiometrics(state).includes(getUserEmail(state))
