import { getSelectedCancerTypeFromState } from '../profile/selectors'
import type { WithCompleteProfile } from '../profile/types'
import { isSameAddress } from '../user/keptEmail'
import { getIsAuthenticated, getUserEmail } from '../user/selectors'
import type { WithUser } from '../user/types'
import type { WithBiometricSettings } from './types'

export const getIsEnrolledWithBiometrics =
  (email: string) =>
  ({ settings }: WithBiometricSettings) =>
    settings.usersWithBiometrics.some((user) => isSameAddress(user, email))

export const getIsBiometricsModalShown = ({ settings }: WithBiometricSettings) =>
  settings.isBiometricsModalShown

export const getReadyToShowBiometricsModal = ({ settings }: WithBiometricSettings) =>
  settings.readyToShowBiometricsModal

export const getIsCurrentUserEnrolledWithBiometrics = (state: WithBiometricSettings & WithUser) =>
  getIsEnrolledWithBiometrics(getUserEmail(state))(state)

/** The phone makes its one offer to the first signed-in user whose diagnosis is known. */
export const getIsBiometricsOfferDue = (
  state: WithBiometricSettings & WithUser & WithCompleteProfile,
) =>
  getIsAuthenticated(state) &&
  getSelectedCancerTypeFromState(state).length > 0 &&
  getReadyToShowBiometricsModal(state) &&
  !getIsBiometricsModalShown(state) &&
  !getIsCurrentUserEnrolledWithBiometrics(state)
