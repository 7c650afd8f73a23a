/*
 * Lists the answered questionnaires, serves single events, and lets the control routes add events
 * and read the answers back. The patient's routes find the account from the request, the control
 * routes from the email in the path. Both reach the same kept questionnaires, so an event added
 * through control is there at the patient's next request.
 */
import type { FastifyInstance } from 'fastify'

import type { AnswerTo } from '@/core/requests/defineRequest'
import type { LogTime } from '@/core/time/logTime'
import type { getAllQuestionnairesRequest } from '@/questionnaires/requests'
import type { QuestionnaireEvent } from '@/schedule/events/types'
import type { OfAccount, OfOne } from '@backend/core/routeTypes'
import type { State } from '@backend/core/state'
import { namedAccount } from '@backend/core/state'
import { accountOf } from '@backend/core/tokens'
import { addCustomRoutes } from './customRoutes'
import { questionTypes } from './questionTypes'
import { addAnswerLogs, eventOf, givenTo, questionnairesOf, withProgress } from './store'
import type { KeptLog } from './types'

/**
 * Joins a kept log with the name and levels of its question. The identifier must be a key of
 * questionTypes.
 */
function toListedLog({ logId, logTypeIdentifier: logType, data }: KeptLog) {
  const { logTypeId, name, levels } = questionTypes.get(logType)!
  // A value can be text, such as '0.65', while the levels are looked up by number. A value without
  // a level gets an empty text.
  const about = levels.get(Number(data.value)) ?? ''
  return { logId, logTypeId, logTypeName: name, logType, data, level: { about } }
}

export function addQuestionnaireRoutes(server: FastifyInstance, state: State) {
  const keptFor = (params: OfAccount['Params']) =>
    questionnairesOf(state, namedAccount(state, params))
  addCustomRoutes(server, state)

  server.get('/api/v1/current/questionnaires', async (request) => {
    const { events, logs } = questionnairesOf(state, accountOf(state, request))
    // The empty description stands first so that an event's own replaces it. Events without logs
    // drop out, among them custom ones, whose answers are kept in another list. The sort puts the
    // newest first and works on a new array, so the kept events stay in order.
    return events
      .map((event) => ({ description: '', ...event, logs: givenTo(event, logs).map(toListedLog) }))
      .filter((event) => event.logs.length > 0)
      .sort((a, b) => b.date.localeCompare(a.date)) satisfies AnswerTo<
      typeof getAllQuestionnairesRequest
    >
  })

  server.get<OfOne>('/api/v1/questionnaire-events/:id', async (request) => {
    const kept = questionnairesOf(state, accountOf(state, request))
    return withProgress(kept, eventOf(kept, request.params.id))
  })

  // The logs are split from the event because the two are kept in separate lists; withProgress
  // puts them together again for the answer.
  server.post<OfAccount & { Body: QuestionnaireEvent }>(
    '/control/questionnaire-events/:email',
    async ({ params, body: { logs = [], ...event } }) => {
      const kept = keptFor(params)
      const { questionnaireUserEventId } = event
      // The event has to be kept first: addAnswerLogs looks it up by its id and refuses logs for
      // an event it can't find.
      kept.events.push(event)
      addAnswerLogs(
        kept,
        logs.map(({ logType, data, date }) => ({
          logTypeIdentifier: logType,
          data,
          date: date as LogTime,
          questionnaireUserEventId,
        })),
      )
      return withProgress(kept, event)
    },
  )

  server.get<OfAccount>('/control/questionnaire-answers/:email', async ({ params }) => {
    const { logs, answers } = keptFor(params)
    return { logs, answers }
  })
}
