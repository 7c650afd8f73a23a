/*
 * Keeps each account's feedback as a list of texts in the order of arrival. The app's route finds
 * the account by the request's token, the control route by the address in its path, and both reach
 * the same list.
 */
import type { FastifyInstance } from 'fastify'

import type { AnswerTo } from '@/core/requests/defineRequest'
import type { submitFeedbackRequest } from '@/settings/feedback/requests'
import { accountData } from '@backend/core/accountData'
import type { OfAccount } from '@backend/core/routeTypes'
import type { State } from '@backend/core/state'
import { namedAccount } from '@backend/core/state'
import { accountOf } from '@backend/core/tokens'

const messagesOf = accountData<string[]>({ empty: () => [] })

/** What users write to the support team. */
export function addFeedbackRoutes(server: FastifyInstance, state: State) {
  server.post<{ Body: { text: string } }>('/api/v1/user/feedback', async (request) => {
    // Pushing is enough only while `messagesOf` returns the kept array itself and not a copy.
    messagesOf(state, accountOf(state, request)).push(request.body.text)
    return { ok: true } satisfies AnswerTo<typeof submitFeedbackRequest>
  })

  server.get<OfAccount>('/control/feedback/:email', async ({ params }) =>
    messagesOf(state, namedAccount(state, params)),
  )
}
