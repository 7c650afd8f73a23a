import type { Territory } from '@/accounts/profile/territories'

/** The user's flag that tells of the consent to the partner hospital's research. */
export const KELBRIN_CONSENT_KEY = 'KELBRIN-APR-2020'

/** What the backend says of an invite code. */
export const PROGRAM_INVITE_CODE = {
  INVALID: 'codeInvalid',
  VALID: 'codeValid',
  EXPIRED: 'codeExpired',
  INVITE_INVALID: 'inviteInvalid',
  INVITE_EXPIRED: 'inviteExpired',
} as const

export type InviteCodeStatus = (typeof PROGRAM_INVITE_CODE)[keyof typeof PROGRAM_INVITE_CODE]

/** A research programme that invites the user. */
export type ProgramData = {
  programId: string
  name: string
  /** Markdown. */
  consentMessage?: string
  country: Territory
  /** The invite code that led to it. */
  code?: string
}

/** The result of the last check of an invite code. */
export type OnboardingCodeResponse = {
  codeStatus: InviteCodeStatus | null
  programData?: Partial<ProgramData>
  /** Whether another code may be tried; unknown before any check. */
  remainingAttempts?: boolean | null
  /** The programme of an invitation that has expired. */
  programName?: string
}

export type ProgrammesState = {
  currentInviteCode: string
  /** A valid code was entered before the sign-up, so the consent is still to be asked for. */
  programConsentRequired: boolean
  onboardingCodeResponse: OnboardingCodeResponse
  /** The code was entered while nobody was signed in: it is for whoever signs in next. */
  isInviteUnclaimed: boolean
}

export type WithProgrammes = { programmes: ProgrammesState }
