/*
 * Registers three routes with fixed answers: health, the list of surveys, and feedback, whose text
 * is not read or kept. They look at neither token nor state. `satisfies` checks each answer
 * against the app's own request type, so a changed type stops compiling here.
 */
import type { FastifyInstance } from 'fastify'

import type { checkHealthRequest } from '../src/core/downtime/requests'
import type { AnswerTo } from '../src/core/requests/defineRequest'
import type { getPosthogSurveysRequest } from '../src/core/surveys/requests'
import type { submitFeedbackRequest } from '../src/settings/feedback/requests'

export function addServiceRoutes(server: FastifyInstance) {
  server.get('/_health', async () => ({ ok: true }) satisfies AnswerTo<typeof checkHealthRequest>)

  server.get(
    '/api/v1/integrations/posthog/projects/:project/surveys',
    async () =>
      [{ surveyName: 'CSAT - App Satisfaction', surveyId: 'satisfaction' }] satisfies AnswerTo<
        typeof getPosthogSurveysRequest
      >,
  )

  server.post(
    '/api/v1/user/feedback',
    async () => ({ ok: true }) satisfies AnswerTo<typeof submitFeedbackRequest>,
  )
}
