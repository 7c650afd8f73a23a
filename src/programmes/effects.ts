import { setSelectedTerritory } from '@/accounts/profile/actions'
import { setUserSelectedRole } from '@/accounts/user/actions'
import { getUserDetailsRequest, getUserProjectsRequest } from '@/accounts/user/requests'
import { getConsentedProjects, getIsAuthenticated } from '@/accounts/user/selectors'
import { trackEvent } from '@/core/analytics/trackEvent'
import { onEvery } from '@/core/effects/listeners'
import { put, select } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { setCurrentModal } from '@/core/modals/actions'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { IN_BACKGROUND } from '@/core/requests/steering'
import { crashReporting } from '@/platform/crashReporting'
import {
  inviteEnteredSignedOut,
  setCurrentInviteCode,
  setOnboardingCodeResponse,
  setProgramConsentRequired,
} from './actions'
import {
  checkOnboardingCodeRequest,
  getUserProjectsArticlesRequest,
  newInviteCodeRequest,
} from './requests'
import type { InviteCodeStatus, ProgramData } from './types'
import { PROGRAM_INVITE_CODE } from './types'

type CodeChecked = ActionOf<typeof checkOnboardingCodeRequest.succeeded>
type CodeRefused = ActionOf<typeof checkOnboardingCodeRequest.failed>

const TOO_MANY_ATTEMPTS = 429

/** The analytics event of each refusal. */
const refusals: Partial<Record<InviteCodeStatus, string>> = {
  codeInvalid: 'openInvalidProgramCodePopup',
  inviteInvalid: 'openInvalidProgramCodePopup',
  codeExpired: 'openExpiredProgramCodePopup',
  inviteExpired: 'openExpiredInvitePopup',
}

/** A valid code settles the role and the country, so the sign-up doesn't ask for them. */
function* startInvitedSignUp({ country }: ProgramData): Steps {
  globalNavigate(Route.OnboardingCodeSuccess)
  yield* put(setProgramConsentRequired(true))
  yield* put(setUserSelectedRole({ userRole: 'PATIENT' }))
  if (country) yield* put(setSelectedTerritory(country))
}

function* onCheckOnboardingCodeSuccess({ payload, response }: CodeChecked): Steps {
  const { status, programData } = response.data
  if (status !== PROGRAM_INVITE_CODE.VALID || !programData) return
  const code = payload.inviteCode
  yield* trackEvent('codeCheckValidInviteCode')
  yield* put(setCurrentInviteCode(code))
  yield* put(
    setOnboardingCodeResponse({ codeStatus: status, programData: { ...programData, code } }),
  )
  if (yield* select(getIsAuthenticated)) yield* put(setCurrentModal('SUCCESS_INVITE_CODE_MODAL'))
  else yield* startInvitedSignUp(programData)
}

function* onCheckOnboardingCodeFailed({ payload, status, response }: CodeRefused): Steps {
  const refusal = response?.data as { status?: InviteCodeStatus; programName?: string } | undefined
  const remainingAttempts = status !== TOO_MANY_ATTEMPTS
  const codeStatus =
    refusal?.status || (remainingAttempts ? undefined : PROGRAM_INVITE_CODE.INVALID)
  if (!codeStatus) return

  const programName = refusal?.programName
  yield* put(setOnboardingCodeResponse({ codeStatus, remainingAttempts, programName }))
  yield* put(setCurrentInviteCode(payload.inviteCode))
  const eventName = refusals[codeStatus]
  if (!eventName) {
    const tags = { eventType: String(status) }
    crashReporting.captureException(new Error('Invite code status'), { level: 'warning', tags })
    return
  }
  const isInvalid = eventName === refusals.codeInvalid
  const properties = isInvalid ? { 'Remaining Attempts': remainingAttempts } : undefined
  yield* trackEvent(eventName, properties)
  yield* put(setCurrentModal('ERROR_PROGRAM_CODE_MODAL'))
}

const onNewInviteCodeAnswer = (eventName: string) => (answer: { payload: { email: string } }) =>
  trackEvent(eventName, { email: answer.payload.email })

function* onInviteCodeEntered(): Steps {
  if (!(yield* select(getIsAuthenticated))) yield* put(inviteEnteredSignedOut())
}

/** The account tells of each programme that was joined or left, here or elsewhere. */
function* fetchArticles(): Steps {
  const isMember = (yield* select(getConsentedProjects)).length > 0
  if (isMember) yield* put(getUserProjectsArticlesRequest(IN_BACKGROUND))
}

export function* programsSaga(): Steps {
  yield* onEvery(setCurrentInviteCode, onInviteCodeEntered)
  yield* onEvery(checkOnboardingCodeRequest.succeeded, onCheckOnboardingCodeSuccess)
  yield* onEvery(checkOnboardingCodeRequest.failed, onCheckOnboardingCodeFailed)
  yield* onEvery(newInviteCodeRequest.succeeded, onNewInviteCodeAnswer('newInviteRequestSuccess'))
  yield* onEvery(newInviteCodeRequest.failed, onNewInviteCodeAnswer('newInviteRequestFailed'))
  yield* onEvery([getUserDetailsRequest.succeeded, getUserProjectsRequest.succeeded], fetchArticles)
}
