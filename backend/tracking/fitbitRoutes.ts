/*
 * Plays Fitbit's part in linking an account and in pulling its steps. The consent page hands out a
 * code, the token route trades it for a link on the signed-in account, and only then does the
 * log-data route add a week of steps. The codes belong to this server and the link to the account.
 */
import { randomUUID } from 'node:crypto'
import type { FastifyInstance } from 'fastify'

import { addDays } from '@/core/time/dates'
import type { CalendarDate } from '@/core/time/dates'
import { endOfLogDay, startOfLogDay } from '@/core/time/logTime'
import { STEPS_TYPES_IDS } from '@/tracking/log/steps'
import type { NewLogEntry } from '@/tracking/log/types'
import { accountData } from '@backend/core/accountData'
import { Refusal } from '@backend/core/refusal'
import type { State } from '@backend/core/state'
import { todayOf } from '@backend/core/state'
import { accountOf } from '@backend/core/tokens'
import { consentPage } from './fitbitPage'
import { addLogs } from './logStore'

const DAYS_PULLED = 7

const fitbitLink = accountData({ empty: () => ({ isLinked: false }) })

/** The wristband's last week; a day's total is the same whenever it is pulled. */
function pulledLogs(today: CalendarDate): NewLogEntry[] {
  return Array.from({ length: DAYS_PULLED }, (_, daysAgo) => {
    const day = addDays(today, -daysAgo)
    // The total comes from the day of the month alone: the 17th gives 12,410, less 9,000, so 7,410
    // steps. Today's log is dated at the day's start, because its end is still to come.
    return {
      logTypeIdentifier: STEPS_TYPES_IDS.fitbit,
      data: { value: 4000 + ((Number(day.slice(-2)) * 730) % 4500) },
      date: daysAgo === 0 ? startOfLogDay(day) : endOfLogDay(day),
    }
  })
}

type Consent = { Querystring: Record<string, string | undefined> }

export function addFitbitRoutes(server: FastifyInstance, state: State) {
  // One set serves all accounts, since the consent page is opened without saying whose it is.
  const unusedCodes = new Set<string>()

  server.get<Consent>('/services/fitbit/authorize', async ({ query, headers }, reply) => {
    const { client_id: client, response_type: wanted, redirect_uri: wayBack, scope, state } = query
    if (!client || wanted !== 'code' || !wayBack || !scope) {
      throw new Refusal(400, { msg: 'Invalid authorisation request' })
    }
    const code = randomUUID()
    unusedCodes.add(code)
    // In a browser the referring address tells the page where its links must lead back to.
    return reply.type('text/html').send(consentPage({ wayBack, code, state, app: headers.referer }))
  })

  server.post<{ Body: { code: string } }>('/api/v1/integrations/fitbit/token', async (request) => {
    const account = accountOf(state, request)
    // `delete` tells whether the code was there and uses it up in the same step, so a second try
    // gets a 400.
    if (!unusedCodes.delete(request.body.code)) throw new Refusal(400, { msg: 'Invalid code' })
    fitbitLink(state, account).isLinked = true
    return { ok: true }
  })

  server.post('/api/v1/integrations/fitbit/log-data', async (request) => {
    const account = accountOf(state, request)
    if (!fitbitLink(state, account).isLinked) throw new Refusal(400, { msg: 'No Fitbit account' })
    addLogs(state, account, pulledLogs(todayOf(state, account)))
    return { ok: true }
  })
}
