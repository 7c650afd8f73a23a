/*
 * Builds a Fastify server around one fresh state and hands both to the route groups, so that what
 * one route stores another can read. Each request passes the hook that sets the shared headers,
 * then its route; a route turns a request down by throwing a `Refusal`, which the error handler
 * makes into the answer. The state has to exist before the code sender, and both before the routes
 * that take them.
 */
import fastify from 'fastify'
import type { FastifyInstance } from 'fastify'

import { addAccountRoutes } from './accounts/accountRoutes'
import { addAuthenticationRoutes } from './accounts/authenticationRoutes'
import { addCodeRoutes } from './accounts/codeRoutes'
import { codeSender } from './accounts/codes'
import type { OnCode } from './accounts/codes'
import { addPasswordRoutes } from './accounts/passwordRoutes'
import { addArticleRoutes } from './articles/articleRoutes'
import { addChatRoutes } from './chatbot/chatRoutes'
import { addMediaRoutes } from './content/mediaRoutes'
import { addPageRoutes } from './content/pageRoutes'
import { addAnalyticsRoutes } from './core/analyticsRoutes'
import { addControlRoutes } from './core/controlRoutes'
import { addFaults } from './core/faults'
import { Refusal } from './core/refusal'
import { addServiceRoutes } from './core/serviceRoutes'
import type { Start } from './core/state'
import { createState } from './core/state'
import { addMedicationSearchRoutes } from './medicationSetup/searchRoutes'
import { addReminderRoutes } from './notifications/reminderRoutes'
import { addConsentRoutes } from './programmes/consentRoutes'
import { addProgrammeRoutes } from './programmes/programmeRoutes'
import { addQuestionnaireRoutes } from './questionnaires/questionnaireRoutes'
import { addReportRoutes } from './reports/reportRoutes'
import { addScheduleRoutes } from './schedule/scheduleRoutes'
import { addFeedbackRoutes } from './settings/feedbackRoutes'
import { addFavouriteRoutes } from './tracking/favouriteRoutes'
import { addFitbitRoutes } from './tracking/fitbitRoutes'
import { addLogRoutes } from './tracking/logRoutes'

/** The app runs in a browser on another address, and some of its requests say JSON without a body. */
function speakWithTheApp(server: FastifyInstance) {
  // The headers are set before a body is read or a handler runs, so refusals and failures carry
  // them too. Without them a browser would keep even the status of such an answer from the app.
  server.addHook('onRequest', async (request, reply) => {
    reply.header('Access-Control-Allow-Origin', '*')
    reply.header(
      'Access-Control-Allow-Headers',
      'authorization,cache-control,content-type,dorrowbank-e2e',
    )
    reply.header('Access-Control-Allow-Methods', 'GET,POST,PATCH,DELETE')
    // As a careless gateway might: the app must neither keep an answer nor take a kept one.
    reply.header('Cache-Control', 'max-age=3600')
    // A browser asks with OPTIONS before it sends such headers or methods. Answering from the hook
    // ends the request there; no route is declared for OPTIONS, so it would otherwise get a 404.
    if (request.method === 'OPTIONS') await reply.status(204).send()
  })
  server.removeContentTypeParser('application/json')
  // Fastify's own parser answers an empty JSON body with an error. Here it reaches the handler as
  // `undefined`, while text that is not JSON still throws and, being no `Refusal`, ends as a 500.
  server.addContentTypeParser(
    'application/json',
    { parseAs: 'string' },
    async (_: unknown, body: string) => (body ? JSON.parse(body) : undefined),
  )
  server.setErrorHandler((error, _, reply) => {
    // Only a `Refusal` brings its own status and body. Everything else, Fastify's own errors
    // included, is logged and answered with 500.
    if (error instanceof Refusal) return reply.status(error.statusCode).send(error.body)
    console.error(error)
    return reply.status(500).send({ msg: 'The stand-in failed' })
  })
}

type Options = { start?: Start; onCode?: OnCode }

/**
 * Called anew for each server that is given no start, so the moment is that of its creation and
 * not of the module's loading.
 */
const hereAndNow = () => ({
  time: Date.now(),
  zone: Intl.DateTimeFormat().resolvedOptions().timeZone,
})

/** The local stand-in for the product's service, with its made-up `patients`. */
export function createServer({ start = hereAndNow(), onCode }: Options = {}) {
  // Closing the server also ends connections that a browser keeps open, which it would otherwise
  // wait for.
  const server = fastify({ forceCloseConnections: true })
  const state = createState(start)
  // The code and password routes share this one sender, so `onCode` need be given only once.
  const sendCode = codeSender(state, onCode)
  speakWithTheApp(server)
  addFaults(server)
  addServiceRoutes(server, state)
  addAuthenticationRoutes(server, state)
  addCodeRoutes(server, state, sendCode)
  addPasswordRoutes(server, state, sendCode)
  addAccountRoutes(server, state)
  addProgrammeRoutes(server)
  addConsentRoutes(server, state)
  addScheduleRoutes(server, state)
  addQuestionnaireRoutes(server, state)
  addMedicationSearchRoutes(server, state)
  addReportRoutes(server, state)
  addReminderRoutes(server, state)
  addArticleRoutes(server, state)
  addPageRoutes(server)
  addFeedbackRoutes(server, state)
  addChatRoutes(server, state)
  addLogRoutes(server, state)
  addFitbitRoutes(server, state)
  addFavouriteRoutes(server, state)
  addControlRoutes(server, state)
  addAnalyticsRoutes(server)
  addMediaRoutes(server)
  return server
}
