import type { UnknownAction } from '@reduxjs/toolkit'

import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { logUserOut } from '@/core/signIn/actions'
import { stateRestored } from '@/core/storedState/actions'
import type { CalendarDate } from '@/core/time/dates'
import { crashReporting } from '@/platform/crashReporting'
import { fakeHttp } from '@test/fakeHttp'
import type { Answer } from '@test/fakeHttp'
import { lateAnswer } from '@test/lateAnswer'
import { settled } from '@test/settled'
import { createSignedInStore } from '@test/signedInStore'
import { checkReportsSummaryNotification, resetReportsSelectedPeriod } from './actions'
import { getIsReportsNotificationDotVisible } from './notice/selectors'
import { getDailyReportsRequest, getReportsRequest, sendPersonalReportRequest } from './requests'
import { getReportPeriod } from './selectors'

jest.mock('@/core/navigation/globalNavigation')

const FRIDAY = '2026-03-13T22:00-04:00'

function start(answer: Answer | (() => Answer | Promise<Answer>) = {}, now = FRIDAY) {
  jest.clearAllMocks()
  jest.useFakeTimers({
    now: Date.parse(now),
    doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'],
  })
  const calls = fakeHttp(() => (typeof answer === 'function' ? answer() : answer))
  const store = createSignedInStore()
  async function send(...actions: UnknownAction[]) {
    actions.forEach((action) => store.dispatch(action))
    await settled()
    return store.getState()
  }
  return { calls, send }
}

const pressDay = (date: CalendarDate) =>
  getDailyReportsRequest({ date, redirect: Route.ReportsDailyReport })

test('a week is asked for in whole days of the phone, also late at night after a clock change', async () => {
  const { calls, send } = start()
  await send(getReportsRequest(getReportPeriod(await send(resetReportsSelectedPeriod(7)))))
  expect(decodeURIComponent(calls[0].path)).toBe(
    'api/v1/reports?startDate=2026-03-06T00:00:00.000Z&endDate=2026-03-13T23:59:59.999Z',
  )
})

test.each([
  [
    { symptoms: null, days: null, activities: {}, stepsTotal: null, medicationAdherence: {} },
    ['activities'],
  ],
  [
    { symptoms: [{}], temperatures: [{ avg: 37 }], weights: [{ items: [{}] }], sleep: [] },
    ['symptoms', 'weights'],
  ],
])('a report with gaps is an empty one, and knows them: %j', async (body, unread) => {
  const { send } = start({ body })
  const before = await send()
  const after = await send(getReportsRequest(getReportPeriod(before)))
  const reportedPeriod = getReportPeriod(before)
  expect(after.reports).toEqual({ ...before.reports, reportedPeriod, unread })
  expect(after.reports.temperature).not.toBe(before.reports.temperature)
})

test('the next user finds nothing of the report, and the two weeks up to that day', async () => {
  const { send } = start({ body: { stepsTotal: { total: 9, dailyAvg: 9 } } })
  const fresh = await send()
  const used = await send(getReportsRequest(getReportPeriod(fresh)), pressDay('2026-03-01'))
  expect(used.reports.stepsTotal.total).toBe(9)
  jest.setSystemTime(Date.parse('2026-03-15T09:00-04:00'))
  const { startDate, endDate, ...report } = (await send(logUserOut())).reports
  expect({ ...fresh.reports, ...report }).toEqual(fresh.reports)
  expect([startDate, endDate]).toEqual(['2026-03-01T05:00:00.000Z', '2026-03-16T03:59:59.999Z'])
})

test('a slow report does not replace the newer one of the same days', async () => {
  const steps = (total: number) => ({ body: { stepsTotal: { total } } })
  const late = lateAnswer<Answer>()
  const answers = [late.answer, steps(2)]
  const { send } = start(() => answers.shift()!)
  const request = getReportsRequest(getReportPeriod(await send()))
  await send(request, request)
  late.give(steps(1))
  expect((await send()).reports.stepsTotal.total).toBe(2)
})

test('a dose without its medication is reported, and the day opens all the same', async () => {
  const report = jest.spyOn(crashReporting, 'captureException').mockImplementation()
  const { send } = start({ body: { medicationEvents: [{ status: 'LOGGED' }] } })
  const { reports } = await send(pressDay('2026-03-01'))
  expect(reports.selectedDay.values.medications).toMatchObject([{ total: 1, loggedAmount: 1 }])
  expect(report).toHaveBeenCalledWith(new Error('displayMedication was empty!'), {
    level: 'warning',
    tags: { action: 'getDailyReportsSuccess' },
  })
  expect(globalNavigate).toHaveBeenCalledWith(Route.ReportsDailyReport)
})

test.each([
  [{ text: '' }, true],
  [{ status: 400 }, false],
])('an export that is answered with %j counts as sent: %s', async (answer, isSent) => {
  const { send } = start(answer)
  const onEnd = jest.fn()
  await send(sendPersonalReportRequest({ ...getReportPeriod(await send()), onEnd }))
  expect(onEnd.mock.calls).toEqual([[isSent]])
})

describe('the weekly summary', () => {
  const old = '2026-01-01T00:00:00Z'
  test.each([
    ['a Thursday', { now: '2026-03-12T22:00-04:00' }, null, false],
    ['an account of 4 days and 23 hours', { created: '2026-03-08T23:00-04:00' }, null, false],
    ['an account of 5 days', { created: '2026-03-08T22:00-04:00' }, true, true],
    ['an account without a date', { created: null }, null, false],
    ['a visit 3 days and 23 hours ago', { visited: '2026-03-09T23:00-04:00' }, true, false],
    ['a visit 4 days ago', { visited: '2026-03-09T22:00-04:00' }, true, true],
    ['a bubble that was seen', { flag: false, visited: old }, false, true],
  ])('on %s', async (_, given, bubble, isWeekly) => {
    const { now, created, visited, flag } = {
      ...{ now: FRIDAY, created: old, visited: '', flag: null },
      ...given,
    }
    const state = await start({}, now).send(
      stateRestored({
        user: { dateCreated: created },
        reports: { lastVisitedDate: visited, isReportsSummaryNotificationVisible: flag },
      }),
      checkReportsSummaryNotification(),
    )
    expect(state.reports.isReportsSummaryNotificationVisible).toBe(bubble)
    expect(getIsReportsNotificationDotVisible(state, Date.now())).toBe(isWeekly)
  })

  test.each([
    [true, false],
    [null, null],
  ])('a visit turns the flag %j into %j', async (before, after) => {
    const { reports } = await start().send(
      stateRestored({ reports: { isReportsSummaryNotificationVisible: before } }),
      resetReportsSelectedPeriod(14),
    )
    expect(reports.isReportsSummaryNotificationVisible).toBe(after)
  })
})
