import type { RouteParams } from '@/core/navigation/routeParams'
import { defineRequest } from '@/core/requests/defineRequest'
import { api } from '@/core/requests/url'
import { tokenAnswer } from '../authentication/tokenAnswer'
import type { Tokens } from '../authentication/types'

type Check = { email: string; password: string } & Partial<
  NonNullable<RouteParams['SettingsPersonalDetailsSecurity']>
>

/** Checks the password by a sign-in whose tokens are not kept. */
export const submitPersonalDetailsSecurityRequest = defineRequest<Check, Tokens>(
  'SUBMIT_PERSONAL_DETAILS_SECURITY_REQUEST',
  ({ email, password }) => ({
    method: 'post',
    url: api`api/v2/auth/login`,
    data: { email, password },
  }),
  tokenAnswer,
)
