import fastify from 'fastify'
import type { FastifyInstance } from 'fastify'

import { addAccountRoutes } from './accountRoutes'
import { addAnalyticsRoutes } from './analyticsRoutes'
import { addAuthenticationRoutes } from './authenticationRoutes'
import { addCodeRoutes } from './codeRoutes'
import { addContentRoutes } from './contentRoutes'
import { addControlRoutes } from './controlRoutes'
import { addFaults } from './faults'
import { addMediaRoutes } from './mediaRoutes'
import { addPasswordRoutes } from './passwordRoutes'
import { addProgrammeRoutes } from './programmeRoutes'
import { Refusal } from './refusal'
import { addServiceRoutes } from './serviceRoutes'
import { createState } from './state'

/** The app runs in a browser on another address, and some of its requests say JSON without a body. */
function speakWithTheApp(server: FastifyInstance) {
  server.addHook('onRequest', async (request, reply) => {
    reply.header('Access-Control-Allow-Origin', '*')
    reply.header('Access-Control-Allow-Headers', 'authorization,content-type,dorrowbank-e2e')
    reply.header('Access-Control-Allow-Methods', 'GET,POST,PATCH,DELETE')
    if (request.method === 'OPTIONS') await reply.status(204).send()
  })
  server.removeContentTypeParser('application/json')
  server.addContentTypeParser(
    'application/json',
    { parseAs: 'string' },
    async (_: unknown, body: string) => (body ? JSON.parse(body) : undefined),
  )
  server.setErrorHandler((error, _, reply) => {
    if (error instanceof Refusal) return reply.status(error.statusCode).send(error.body)
    console.error(error)
    return reply.status(500).send({ msg: 'The stand-in failed' })
  })
}

/** The local stand-in for the product's service, with one demo patient. */
export function createServer({ onCode }: { onCode?: (email: string, code: string) => void } = {}) {
  const server = fastify()
  const state = createState()
  speakWithTheApp(server)
  addFaults(server)
  addServiceRoutes(server, state)
  addAuthenticationRoutes(server, state)
  addCodeRoutes(server, state, onCode)
  addPasswordRoutes(server, state, onCode)
  addAccountRoutes(server, state)
  addProgrammeRoutes(server)
  addContentRoutes(server)
  addControlRoutes(server, state)
  addAnalyticsRoutes(server)
  addMediaRoutes(server)
  return server
}
