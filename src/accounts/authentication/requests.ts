import { GENERAL_INPUT_ERROR_MESSAGE } from '@/core/errors/messages'
import { defineRequest } from '@/core/requests/defineRequest'
import { api } from '@/core/requests/url'
import { tokenAnswer } from './tokenAnswer'
import type { SignInResponse } from './types'

type Credentials = { email: string; password: string }

export const signinRequest = defineRequest<Credentials, SignInResponse>(
  'SIGNIN_REQUEST',
  ({ email, password }) => ({
    method: 'post',
    url: api`api/v2/auth/login`,
    data: { email, password },
  }),
  {
    ...tokenAnswer,
    isWaitedFor: true,
    failureTexts: {
      403: 'app.login.signIn.errors.incorrectEmailOrPassword',
      422: GENERAL_INPUT_ERROR_MESSAGE,
    },
  },
)

export const logUserOutRequest = defineRequest<{ email: string }, object>(
  'LOG_USER_OUT_REQUEST',
  () => ({ method: 'post', url: api`api/v1/auth/logout` }),
  { outlivesSignIn: true, isSignOut: true },
)
