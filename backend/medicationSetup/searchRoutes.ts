/*
 * Answers the medication search with the catalogue entries whose names start with the typed
 * prefix, in alphabetical order. An entry gets the dateCreated of the medicine with the same name
 * in the signed-in patient's plan, and undefined if the plan has none.
 */
import type { FastifyInstance } from 'fastify'

import type { AnswerTo } from '@/core/requests/defineRequest'
import type { searchMedicationRequest } from '@/schedule/carePlan/requests'
import type { State } from '@backend/core/state'
import { patientOf } from '@backend/schedule/carePlan'
import { medicationsInUse } from '@backend/schedule/medications'
import { catalogue } from './catalogue'

type Search = { Querystring: { prefix?: string } }

export function addMedicationSearchRoutes(server: FastifyInstance, state: State) {
  server.get<Search>('/api/v1/medications-autosuggest', async (request) => {
    const owned = medicationsInUse(patientOf(state, request).plan)
    // A missing prefix becomes an empty one, which fits every name, so the whole catalogue comes
    // back.
    const prefix = (request.query.prefix ?? '').trim().toLowerCase()
    // The filter makes a new array, so the sort after it leaves the shared catalogue in its own
    // order.
    return catalogue
      .filter(({ name }) => name.toLowerCase().startsWith(prefix))
      .sort((a, b) => a.name.localeCompare(b.name))
      .map((medicine) => ({
        ...medicine,
        dateCreated: owned.find(({ name }) => name === medicine.name)?.dateCreated,
      })) satisfies AnswerTo<typeof searchMedicationRequest>
  })
}
