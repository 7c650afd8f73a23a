/*
 * Serves custom questionnaires: an event with its progress, the questions of its type, and answers
 * that are added, changed and deleted one at a time. The routes change the account's kept
 * questionnaires in place, so the next read of the event counts a new answer. Answers to all
 * events share one list and are tied to their event by questionnaireUserEventId.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify'

import type { AnswerTo } from '@/core/requests/defineRequest'
import { emptyEvent } from '@/questionnaires/custom/emptyRecords'
import type { getCustomQuestionnaireEventRequest } from '@/questionnaires/custom/requests'
import type { CustomQuestionnaireSpec } from '@/questionnaires/custom/types'
import { found, Refusal } from '@backend/core/refusal'
import type { OfAccount, OfOne } from '@backend/core/routeTypes'
import type { State } from '@backend/core/state'
import { namedAccount } from '@backend/core/state'
import { accountOf } from '@backend/core/tokens'
import { eventOf, givenTo, questionnairesOf, specOf, withProgress } from './store'
import type { KeptAnswer, Questionnaires } from './types'

const answerOf = ({ answers }: Questionnaires, answerId: string) =>
  found(
    answers.find(({ id }) => id === answerId),
    'answer',
  )

/**
 * The event must exist, its type must have the question, and the question must still be open for
 * this event. Nothing is kept until all three hold; an answer already given is changed through the
 * patch route.
 */
function addAnswer(kept: Questionnaires, posted: Omit<KeptAnswer, 'id'>) {
  const event = eventOf(kept, posted.questionnaireUserEventId)
  const questions = specOf(kept, event.questionnaireTypeId)?.questions
  // Called for its refusal alone. An event whose type has no spec ends here too, as its questions
  // are undefined.
  found(
    questions?.find((question) => question?.id === posted.questionId),
    'question',
  )
  if (givenTo(event, kept.answers).some(({ questionId }) => questionId === posted.questionId)) {
    throw new Refusal(409, { msg: 'The question has an answer already' })
  }
  // The counter only goes up, so a deleted answer's id isn't given again. Logs draw on it too:
  // after the demo's six logs the first answer is answer-7.
  const answer = { ...posted, id: `answer-${++kept.idsGiven}` }
  kept.answers.push(answer)
  return answer
}

export function addCustomRoutes(server: FastifyInstance, state: State) {
  const keptOf = (request: FastifyRequest) => questionnairesOf(state, accountOf(state, request))

  server.get<OfOne>('/api/v1/questionnaire-events/custom/:id', async (request) => {
    const kept = keptOf(request)
    const event = withProgress(kept, eventOf(kept, request.params.id))
    // Later fields win: the event's own replace the defaults of emptyEvent, and the last two
    // replace the event's.
    return {
      ...emptyEvent,
      ...event,
      answers: givenTo(event, kept.answers),
      percentComplete: Number(event.percentComplete),
    } satisfies AnswerTo<typeof getCustomQuestionnaireEventRequest>
  })

  server.get<OfOne>('/api/v1/questionnaires/types/:id', async (request) =>
    found(specOf(keptOf(request), request.params.id), 'questionnaire type'),
  )

  server.post<{ Body: Omit<KeptAnswer, 'id'> }>('/api/v1/questionnaires/answers', async (request) =>
    addAnswer(keptOf(request), request.body),
  )

  // Object.assign changes the kept answer itself, and no field but its answer.
  server.patch<OfOne & { Body: Pick<KeptAnswer, 'answer'> }>(
    '/api/v1/questionnaires/answers/:id',
    async (request) =>
      Object.assign(answerOf(keptOf(request), request.params.id), { answer: request.body.answer }),
  )

  server.delete<OfOne>('/api/v1/questionnaires/answers/:id', async (request) => {
    const kept = keptOf(request)
    // answerOf refuses an unknown id first, so indexOf can't give -1, with which splice would
    // remove the last answer.
    kept.answers.splice(kept.answers.indexOf(answerOf(kept, request.params.id)), 1)
    return { ok: true }
  })

  server.post<OfAccount & { Body: CustomQuestionnaireSpec }>(
    '/control/questionnaire-types/:email',
    async ({ params, body }) => {
      // Put at the front because specOf takes the first match: a posted spec wins over an older
      // one with the same id.
      questionnairesOf(state, namedAccount(state, params)).specs.unshift(body)
      return body
    },
  )
}
