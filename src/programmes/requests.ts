import { defineRequest } from '@/core/requests/defineRequest'
import { api } from '@/core/requests/url'
import type { InviteCodeStatus, ProgramData } from './types'

type CodeCheck = { status: InviteCodeStatus; programData?: ProgramData }

export const checkOnboardingCodeRequest = defineRequest<{ inviteCode: string }, CodeCheck>(
  'CHECK_ONBOARDING_CODE_REQUEST',
  ({ inviteCode }) => ({
    method: 'post',
    url: api`api/v1/auth/onboarding-code/check`,
    data: { code: inviteCode },
  }),
)

type CodeRenewal = { email: string; currentInviteCode: string }

export const newInviteCodeRequest = defineRequest<CodeRenewal, object>(
  'NEW_INVITE_CODE_REQUEST',
  ({ email, currentInviteCode }) => ({
    method: 'post',
    url: api`api/v1/auth/onboarding-code/request`,
    data: { email, code: currentInviteCode },
  }),
)
