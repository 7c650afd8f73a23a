import type { FastifyInstance } from 'fastify'

import type { checkHealthRequest } from '../src/core/downtime/requests'
import type { AnswerTo } from '../src/core/requests/defineRequest'

export function addServiceRoutes(server: FastifyInstance) {
  server.get('/_health', async () => ({ ok: true }) satisfies AnswerTo<typeof checkHealthRequest>)
}
