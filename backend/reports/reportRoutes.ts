import type { FastifyInstance } from 'fastify'

import { defaultUnitsOf } from '@/accounts/user/units'
import type { AnswerTo } from '@/core/requests/defineRequest'
import { dayWrittenIn } from '@/core/time/dates'
import type { sendPersonalReportRequest } from '@/reports/requests'
import { accountData } from '@backend/core/accountData'
import { isDay } from '@backend/core/days'
import { demand } from '@backend/core/refusal'
import type { OfAccount } from '@backend/core/routeTypes'
import { namedAccount, now } from '@backend/core/state'
import type { Account, State } from '@backend/core/state'
import { accountOf } from '@backend/core/tokens'
import { recordsOf } from './records'
import { dailyReport, periodReport } from './reports'

type Period = { startDate: string; endDate: string }
type ReportExport = Period & { email: string }

const exportsOf = accountData<ReportExport[]>({ empty: () => [] })

function readDay(date = '') {
  const day = dayWrittenIn(date)
  demand(isDay(day), 'a day')
  return day
}

function unitsOf({ record }: Account) {
  const usual = defaultUnitsOf()
  return {
    temperatureUnit: record.temperatureUnit || usual.temperatureUnit,
    weightUnit: record.weightUnit || usual.weightUnit,
  }
}

export function addReportRoutes(server: FastifyInstance, state: State) {
  server.get<{ Querystring: Period }>('/api/v1/reports', async (request) => {
    const account = accountOf(state, request)
    const days = { first: readDay(request.query.startDate), last: readDay(request.query.endDate) }
    return periodReport(recordsOf(state, account, days), unitsOf(account), new Date(now(state)))
  })

  server.get<{ Params: { date: string } }>('/api/v1/reports/:date', async (request) => {
    const day = readDay(request.params.date)
    const records = recordsOf(state, accountOf(state, request), { first: day, last: day })
    return dailyReport(records, new Date(now(state)))
  })

  server.post<{ Querystring: ReportExport }>('/api/v1/reports/export', async (request) => {
    exportsOf(state, accountOf(state, request)).push({ ...request.query })
    return { ok: true } satisfies AnswerTo<typeof sendPersonalReportRequest>
  })

  server.get<OfAccount>('/control/report-exports/:email', async ({ params }) =>
    exportsOf(state, namedAccount(state, params)),
  )
}
