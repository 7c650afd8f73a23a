import type { UserProject } from '@/accounts/user/types'
import type { Article } from '@/content/articles/types'
import type { Territory } from '@/i18n/territories'

/** The user's flag that tells of the consent to the partner hospital's research. */
export const KELBRIN_CONSENT_KEY = 'KELBRIN-APR-2020'

/** Where a user stands in a project. */
export const USER_PROJECT_STATUS = {
  INVITE_SENT: 'Invite sent',
  CONSENTED: 'Consented',
  PROJECT_COMPLETED: 'Project completed',
  CONSENT_WITHDRAWN: 'Consent withdrawn',
  CONSENT_DECLINED: 'Consent declined',
  STATUS_UNCONFIRMAED: 'Status unconfirmed',
} as const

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
  country?: Territory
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

export type ProjectArticles = { project: Pick<UserProject, 'projectId'>; articles: Article[] }

/** How far the request is for a new code in place of an expired one. A failed one is unsent. */
export type NewCodeProgress = 'unsent' | 'sending' | 'sent'

export type ProgrammesState = {
  currentInviteCode: string
  /** A valid code was entered before the sign-up, so the consent is still to be asked for. */
  programConsentRequired: boolean
  onboardingCodeResponse: OnboardingCodeResponse
  /** The code was entered while nobody was signed in: it is for whoever signs in next. */
  isInviteUnclaimed: boolean
  newCode: NewCodeProgress
  projects: UserProject[]
  /** The project whose details or articles are open. */
  currentProjectId: string | null
  projectsArticles: ProjectArticles[]
  pendingConsentPrograms: ProgramData[]
}

export type WithProgrammes = { programmes: ProgrammesState }
