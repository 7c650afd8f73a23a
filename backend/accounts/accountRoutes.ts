import type { FastifyInstance } from 'fastify'

import type { getCancerTypesRequest } from '@/accounts/profile/cancerTypes/requests'
import { withCatalogueIds } from '@/accounts/profile/withCatalogueIds'
import type { getUserDetailsRequest, patchUserDataRequest } from '@/accounts/user/requests'
import type { CurrentUserRecord, UserFlag } from '@/accounts/user/types'
import type { AnswerTo } from '@/core/requests/defineRequest'
import { Refusal } from '@backend/core/refusal'
import { findAccount } from '@backend/core/state'
import type { State } from '@backend/core/state'
import { accountOf } from '@backend/core/tokens'
import { withProjectPictures } from '@backend/programmes/pictures'
import { cancerTypes } from './cancerTypes'

export function addAccountRoutes(server: FastifyInstance, state: State) {
  server.get(
    '/api/v1/current',
    async (request) =>
      withProjectPictures(accountOf(state, request).record, request) satisfies AnswerTo<
        typeof getUserDetailsRequest
      >,
  )

  server.patch('/api/v1/current', async (request) => {
    const account = accountOf(state, request)
    const change = request.body as Partial<CurrentUserRecord>
    const holder = change.email && findAccount(state, change.email)
    if (holder && holder !== account)
      throw new Refusal(400, { msg: 'This email is already in use' })
    account.record = { ...account.record, ...change }
    if (change.cancerTypes) {
      account.record.signupCancerTypes = withCatalogueIds(change.cancerTypes, []).map(
        ({ cancerType }) => cancerType,
      )
    }
    return withProjectPictures(account.record, request) satisfies AnswerTo<
      typeof patchUserDataRequest
    >
  })

  server.get(
    '/api/v1/cancers/list',
    async () => ({ cancers: cancerTypes }) satisfies AnswerTo<typeof getCancerTypesRequest>,
  )

  server.post('/api/v1/current/flags', async (request) => {
    accountOf(state, request).record.flags = request.body as UserFlag[]
    return { ok: true }
  })
}
