/*
 * Serves the list of favourite symptoms and lets the user add to it or take from it. Programme
 * priorities and the user's own choices are kept apart for each account and joined only when
 * listed, so a removal can tell which of them it may touch. The control route sets either list
 * directly.
 */
import type { FastifyInstance } from 'fastify'

import type { AnswerTo } from '@/core/requests/defineRequest'
import type { getFavouriteLogTypesRequest } from '@/tracking/log/requests'
import type { FavouriteLogType } from '@/tracking/log/types'
import { accountData } from '@backend/core/accountData'
import { Refusal } from '@backend/core/refusal'
import type { OfAccount } from '@backend/core/routeTypes'
import type { State } from '@backend/core/state'
import { namedAccount } from '@backend/core/state'
import { accountOf } from '@backend/core/tokens'
import { programmes } from '@backend/programmes/programmes'
import { logTypeOf } from './logTypes'

/** Identifiers of symptoms: those that the programmes put first, and those that the user ticked. */
export type Favourites = { priorities: string[]; own: string[] }

export const favouritesOf = accountData<Favourites>({
  empty: () => ({ priorities: [], own: [] }),
  // The priorities are copied, so that a change to one patient's list leaves the programme's own
  // as it was.
  demo: () => ({
    priorities: [...programmes.wellbeing.prioritySymptoms],
    own: ['NEUROPATHY', 'HEADACHE'],
  }),
})

/**
 * A symptom in both lists appears once, in its place among the priorities and as PROGRAM.
 */
const listed = ({ priorities, own }: Favourites) =>
  [...new Set([...priorities, ...own])].map((identifier): FavouriteLogType => ({
    identifier,
    favouriteType: priorities.includes(identifier) ? 'PROGRAM' : 'USER',
  }))

const PATH = '/api/v1/logs/favourite'

type OneType = { Querystring: { identifier: string } }

export function addFavouriteRoutes(server: FastifyInstance, state: State) {
  server.get(PATH, async (request) => {
    const favourites = favouritesOf(state, accountOf(state, request))
    return listed(favourites) satisfies AnswerTo<typeof getFavouriteLogTypesRequest>
  })

  server.post<OneType>(PATH, async (request) => {
    const { own } = favouritesOf(state, accountOf(state, request))
    // A second post of the same symptom is stored again, but the list shows it once and a removal
    // takes out both.
    own.push(logTypeOf(request.query.identifier).identifier)
    return { ok: true }
  })

  server.delete<OneType>(PATH, async (request) => {
    const favourites = favouritesOf(state, accountOf(state, request))
    const { identifier } = request.query
    if (favourites.priorities.includes(identifier)) {
      throw new Refusal(422, { msg: 'A programme’s priority cannot be removed' })
    }
    // The new array has to be set on the kept object. Removing a symptom that was not ticked
    // changes nothing and still succeeds.
    favourites.own = favourites.own.filter((kept) => kept !== identifier)
    return { ok: true }
  })

  server.patch<OfAccount & { Body: Partial<Favourites> }>(
    '/control/favourites/:email',
    async ({ params, body }) =>
      Object.assign(favouritesOf(state, namedAccount(state, params)), body),
  )
}
