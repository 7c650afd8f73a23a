import type { FastifyInstance, FastifyRequest } from 'fastify'

import type { getCancerTypesRequest } from '../src/accounts/profile/cancerTypes/requests'
import type { getUserDetailsRequest, patchUserDataRequest } from '../src/accounts/user/requests'
import type { CurrentUserRecord, UserFlag } from '../src/accounts/user/types'
import type { AnswerTo } from '../src/core/requests/defineRequest'
import { cancerTypes } from './cancerTypes'
import { findAccount } from './state'
import type { State } from './state'
import { checkToken } from './tokens'

export function addAccountRoutes(server: FastifyInstance, state: State) {
  const accountOf = ({ headers }: FastifyRequest) =>
    findAccount(state, checkToken(state, headers.authorization, 'access'))!

  server.get(
    '/api/v1/current',
    async (request) => accountOf(request).record satisfies AnswerTo<typeof getUserDetailsRequest>,
  )

  server.patch('/api/v1/current', async (request) => {
    const account = accountOf(request)
    const change = request.body as Partial<CurrentUserRecord>
    account.record = { ...account.record, ...change }
    if (change.cancerTypes) {
      account.record.signupCancerTypes = change.cancerTypes.map(({ cancerType }) => cancerType)
    }
    return account.record satisfies AnswerTo<typeof patchUserDataRequest>
  })

  server.get(
    '/api/v1/cancers/list',
    async () => ({ cancers: cancerTypes }) satisfies AnswerTo<typeof getCancerTypesRequest>,
  )

  server.post('/api/v1/current/flags', async (request) => {
    accountOf(request).record.flags = request.body as UserFlag[]
    return { ok: true }
  })
}
