import type { WithProgrammes } from './types'

export const getCurrentInviteCode = ({ programmes }: WithProgrammes) => programmes.currentInviteCode
export const getProgramConsentRequired = ({ programmes }: WithProgrammes) =>
  programmes.programConsentRequired
export const getOnboardingCodeResponse = ({ programmes }: WithProgrammes) =>
  programmes.onboardingCodeResponse

/** Whether a user with a valid invite code is on the way to an account. */
export const getIsProgramInvitePending = ({ programmes }: WithProgrammes) =>
  !!programmes.onboardingCodeResponse.programData?.programId
