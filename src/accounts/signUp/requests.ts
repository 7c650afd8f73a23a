import { GENERAL_INPUT_ERROR_MESSAGE } from '@/core/errors/messages'
import { defineRequest } from '@/core/requests/defineRequest'
import { api } from '@/core/requests/url'
import type { Territory } from '@/i18n/territories'
import { tokenAnswer } from '../authentication/tokenAnswer'
import type { Tokens } from '../authentication/types'

type NewAccount = {
  userEmail: string
  password: string
  confirmPassword: string
  firstName: string
  lastName: string
  isPrivacyPolicyConfirmed: boolean
  isEULAConfirmed: boolean
  isEmailSubscriptionConfirmed: boolean
  territory: Territory | null
  timezone: string
}

export const signupRequest = defineRequest<NewAccount, Tokens & { userId?: string | number }>(
  'SIGNUP_REQUEST',
  (account) => ({
    method: 'post',
    url: api`api/v2/auth/register`,
    data: {
      email: account.userEmail,
      password: account.password,
      confirmPassword: account.confirmPassword,
      firstName: account.firstName,
      lastName: account.lastName,
      privacyPolicy: account.isPrivacyPolicyConfirmed,
      eula: account.isEULAConfirmed,
      marketingConsent: account.isEmailSubscriptionConfirmed,
      territory: account.territory,
      timezone: account.timezone,
    },
  }),
  {
    ...tokenAnswer,
    isWaitedFor: true,
    failureTexts: {
      400: 'app.login.signUp.errors.userAlreadyExists',
      422: GENERAL_INPUT_ERROR_MESSAGE,
    },
  },
)
