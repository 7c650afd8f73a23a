/*
 * Answers the chats from two sources: the shared account list for the statistics, and a map of
 * unread messages for each account. Messages enter through the control route, are listed for the
 * signed-in user, and leave the map once they are marked as read. The handlers under `/api` find
 * their account through the access token, the control route through the email in its address.
 */
import type { FastifyInstance } from 'fastify'

import type { NewReleaseMessage } from '@/chatbot/newReleases/types'
import type {
  getNewReleasesChatBotDataRequest,
  getPatientsNumberRequest,
  readChatBotMessageRequest,
} from '@/chatbot/requests'
import type { AnswerTo } from '@/core/requests/defineRequest'
import { accountData } from '@backend/core/accountData'
import type { OfAccount, OfOne } from '@backend/core/routeTypes'
import type { State } from '@backend/core/state'
import { namedAccount } from '@backend/core/state'
import { accountOf } from '@backend/core/tokens'

/**
 * Without `demo` or `heavy`, accounts of every past start with an empty map. Later calls return
 * the same map, so changes to it last.
 */
const unreadOf = accountData<Map<string, NewReleaseMessage>>({ empty: () => new Map() })

/** What the chats ask of the service: how many use it, and the news of a release. */
export function addChatRoutes(server: FastifyInstance, state: State) {
  server.get('/api/v1/user/statistics', async (request) => {
    const asker = accountOf(state, request)
    // Comparing objects works because `accountOf` returns the very entry of this list. With three
    // accounts the asker is told 2.
    const others = state.accounts.filter((account) => account !== asker)
    return { patients: others.length } satisfies AnswerTo<typeof getPatientsNumberRequest>
  })

  server.get('/api/v1/user/messages', async (request) => {
    const unread = unreadOf(state, accountOf(state, request))
    return [...unread.values()] satisfies AnswerTo<typeof getNewReleasesChatBotDataRequest>
  })

  server.post<OfOne>('/api/v1/user/messages/:id/read', async (request) => {
    // Deleting an id that is not there does nothing, so marking a message twice also answers ok.
    unreadOf(state, accountOf(state, request)).delete(request.params.id)
    return { ok: true } satisfies AnswerTo<typeof readChatBotMessageRequest>
  })

  server.post<OfAccount & { Body: NewReleaseMessage[] }>(
    '/control/messages/:email',
    async ({ params, body }) => {
      const unread = unreadOf(state, namedAccount(state, params))
      // The key is a string because the id in the read route's address is one. A message with a
      // known id replaces the earlier one and keeps its place.
      for (const message of body) unread.set(String(message.id), message)
      return [...unread.values()]
    },
  )
}
