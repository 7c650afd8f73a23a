import type { DateLike } from '@/core/time/dates'
import { elapsed } from '@/core/time/elapsed'
import { getUserAccountCreatedDate } from '../user/selectors'
import type { WithUser } from '../user/types'
import type { WithCancerTypes } from './cancerTypes/types'
import { getCancerTypes, getProfileDateOfBirth, getUserEthnicity, getUserGender } from './selectors'
import type { ProfileCancerType, WithCompleteProfile } from './types'

type State = WithCompleteProfile & WithCancerTypes & WithUser

const DAYS_OF_ASKING = 3

const isFullyDescribed = ({ cancerType, cancerStage, diagnosisDate }: ProfileCancerType) =>
  !!(cancerType && cancerStage && diagnosisDate)

const isFilledIn = (state: State) =>
  getCancerTypes(state).every(isFullyDescribed) &&
  !!(getProfileDateOfBirth(state) && getUserGender(state) && getUserEthnicity(state))

function isPastAsking(state: State, now: DateLike) {
  const created = getUserAccountCreatedDate(state)
  return !!created && elapsed('day', created, now) >= DAYS_OF_ASKING
}

/** Only a new account is asked for what its profile lacks. */
export const getIsProfileCompleted = (state: State, now: DateLike) =>
  isFilledIn(state) || isPastAsking(state, now)
