/*
 * Reports the service's health and app version, and one fixed survey. The handlers hold on to the
 * `service` object and read its fields at each request, so a change must alter that object, as the
 * control route does, and not replace it.
 */
import type { FastifyInstance } from 'fastify'

import type { AnswerTo } from '@/core/requests/defineRequest'
import type { getPosthogSurveysRequest } from '@/core/surveys/requests'
import type { State } from './state'

export function addServiceRoutes(server: FastifyInstance, { service }: State) {
  server.get('/_health', async () => service.health)
  server.get('/api/v1/service/app-version', async () => service.appVersion)

  server.get(
    '/api/v1/integrations/posthog/projects/:project/surveys',
    async () =>
      [{ surveyName: 'CSAT - App Satisfaction', surveyId: 'satisfaction' }] satisfies AnswerTo<
        typeof getPosthogSurveysRequest
      >,
  )
}
