/*
 * Serves the signed-in account's schedule of push notifications. The route finds the account from
 * the request and leaves the choice and order of the reminders to remindersOf, which works them
 * out for each request.
 */
import type { FastifyInstance } from 'fastify'

import type { AnswerTo } from '@/core/requests/defineRequest'
import type { getPushNotificationsScheduleRequest } from '@/notifications/reminders/requests'
import type { State } from '@backend/core/state'
import { accountOf } from '@backend/core/tokens'
import { remindersOf } from './reminders'

type Schedule = AnswerTo<typeof getPushNotificationsScheduleRequest>

export function addReminderRoutes(server: FastifyInstance, state: State) {
  server.get(
    '/api/v1/current/notifications',
    async (request) => remindersOf(state, accountOf(state, request)) satisfies Schedule,
  )
}
