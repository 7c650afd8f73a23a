import type { FastifyInstance, FastifyRequest } from 'fastify'

import type { getUserDetailsRequest, patchUserDataRequest } from '../src/accounts/user/requests'
import type { CurrentUserRecord, UserFlag } from '../src/accounts/user/types'
import type { AnswerTo } from '../src/core/requests/defineRequest'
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
    account.record = { ...account.record, ...(request.body as Partial<CurrentUserRecord>) }
    return account.record satisfies AnswerTo<typeof patchUserDataRequest>
  })

  server.post('/api/v1/current/flags', async (request) => {
    accountOf(request).record.flags = request.body as UserFlag[]
    return { ok: true }
  })
}
