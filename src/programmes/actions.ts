import { createAction } from '@reduxjs/toolkit'

import type { OnboardingCodeResponse } from './types'

export const setCurrentInviteCode = createAction<string>('SET_CURRENT_INVITE_CODE')
export const setProgramConsentRequired = createAction<boolean>('SET_PROGRAM_CONSENT_REQUIRED')
export const setOnboardingCodeResponse = createAction<OnboardingCodeResponse>(
  'SET_ONBOARDING_CODE_RESPONSE',
)
export const clearProgramInvite = createAction('CLEAR_PROGRAM_INVITE')
export const inviteEnteredSignedOut = createAction('INVITE_ENTERED_SIGNED_OUT')
export const setCurrentProject = createAction<string>('SET_CURRENT_PROJECT')
