/*
 * Serves an account's logs to the app: the types, the recently used ones, a period's logs, and
 * adding, editing and deleting. The routes find the account by the request's token and leave the
 * keeping to the log store. Warnings are worked out for the answer to a new or edited log and are
 * not stored with it. The control routes name the account by its address instead.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify'

import type { AnswerTo } from '@/core/requests/defineRequest'
import type { AnswerLog } from '@/questionnaires/types'
import { filterLogByClass } from '@/tracking/log/lists'
import type { getLogsRequest, getLogTypesRequest } from '@/tracking/log/requests'
import { getIsStepsItem, STEPS_TYPES_IDS } from '@/tracking/log/steps'
import type { LogClass, NewLogEntry } from '@/tracking/log/types'
import type { OfAccount } from '@backend/core/routeTypes'
import type { State } from '@backend/core/state'
import { namedAccount } from '@backend/core/state'
import { accountOf } from '@backend/core/tokens'
import { addAnswerLogs, isAnswerLog, questionnairesOf } from '@backend/questionnaires/store'
import { addLogs, deleteLog, editLog, logsOf } from './logStore'
import type { LogChange } from './logStore'
import { logTypeOf, logTypes } from './logTypes'
import { withWarnings } from './warnings'

const RECENT_TYPES = 5

type Period = { Querystring: { startDate: string; endDate: string; logType?: string } }
type OneLog = { Params: { logId: string } }

/**
 * Steps counted by a device are left out; those typed in, and all that are not steps, stay.
 */
const isLoggedByHand = (identifier: string) =>
  !getIsStepsItem(identifier) || identifier === STEPS_TYPES_IDS.manual

export function addLogRoutes(server: FastifyInstance, state: State) {
  const recentTypes = (logClass: LogClass) => async (request: FastifyRequest) => {
    const logs = filterLogByClass(logsOf(state, accountOf(state, request)), logClass)
    // The logs come newest first and a set keeps the order of first sight, so the types stand by
    // their latest use.
    const identifiers = [...new Set(logs.map(({ logType }) => logType))]
    // Filtering before the cut keeps device steps from taking up any of the five places.
    return identifiers.filter(isLoggedByHand).slice(0, RECENT_TYPES).map(logTypeOf)
  }

  server.get('/api/v1/logs/types', async (request) => {
    // The account itself is not needed; asking for it puts the request's token to the same check
    // as elsewhere.
    accountOf(state, request)
    return logTypes satisfies AnswerTo<typeof getLogTypesRequest>
  })
  server.get('/api/v1/current/logs/recent-symptoms', recentTypes('SYMPTOMS'))
  server.get('/api/v1/current/logs/recent-types', recentTypes('ACTIVITY'))

  server.get<Period>('/api/v1/current/logs', async (request) => {
    const { startDate, endDate, logType } = request.query
    // The start belongs to the period and the end does not, so a log at midnight falls into one of
    // two adjoining periods, not both. Comparing text works because all dates have the same form.
    return logsOf(state, accountOf(state, request)).filter(
      (log) => startDate <= log.date && log.date < endDate && (!logType || log.logType === logType),
    ) satisfies AnswerTo<typeof getLogsRequest>
  })

  server.post<{ Body: (NewLogEntry | AnswerLog)[] }>('/api/v1/logs', async (request) => {
    const account = accountOf(state, request)
    // Answers to questionnaires come the same way, and belong in no day's list or report.
    if (request.body.every(isAnswerLog))
      return addAnswerLogs(questionnairesOf(state, account), request.body)
    // An empty list does not get here, since `every` holds for it.
    return addLogs(state, account, request.body as NewLogEntry[]).map((log) =>
      withWarnings(log, account),
    )
  })

  server.patch<OneLog & { Body: LogChange }>('/api/v1/logs/:logId', async (request) => {
    const account = accountOf(state, request)
    // The warnings follow the log as edited, so raising a grade can bring one up.
    return withWarnings(
      editLog(state, account, Number(request.params.logId), request.body),
      account,
    )
  })

  server.delete<OneLog>('/api/v1/logs/:logId', async (request) => {
    deleteLog(state, accountOf(state, request), Number(request.params.logId))
    return { ok: true }
  })

  server.get<OfAccount>('/control/logs/:email', async ({ params }) =>
    logsOf(state, namedAccount(state, params)),
  )
  server.post<OfAccount & { Body: NewLogEntry[] }>(
    '/control/logs/:email',
    async ({ params, body }) => addLogs(state, namedAccount(state, params), body),
  )
}
