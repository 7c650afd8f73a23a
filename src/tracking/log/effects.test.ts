import type { UnknownAction } from '@reduxjs/toolkit'

import { getActiveRequests } from '@/core/loading/selectors'
import { closeModal } from '@/core/modals/actions'
import { globalGoBack, globalIsAt, globalNavigate } from '@/core/navigation/globalNavigation'
import { logUserOut } from '@/core/signIn/actions'
import { stateRestored } from '@/core/storedState/actions'
import { navigateToBranchLink } from '@/notifications/links/actions'
import { MixpanelTracker } from '@/platform/eventAnalytics'
import { trackAppLaunch } from '@/reviewPrompt/actions'
import { fakeHttp } from '@test/fakeHttp'
import type { Answer, Call } from '@test/fakeHttp'
import { lateAnswer } from '@test/lateAnswer'
import { aLog, logTime } from '@test/logs'
import { senderTo } from '@test/senderTo'
import { createSignedInStore } from '@test/signedInStore'
import * as actions from './actions'
import {
  deleteLogRequest,
  getFavouriteLogTypesRequest,
  getLogsRequest,
  getLogTypesRequest,
} from './requests'
import { getLoggedWeight, getSelectedLogDate, getShownLogDate } from './selectors'
import * as submit from './submitRequests'

jest.mock('@/core/navigation/globalNavigation')

const events = jest.spyOn(MixpanelTracker, 'trackWithProperties')
const date = logTime('2026-06-17T09:15')
const DAY =
  'api/v1/current/logs?startDate=2026-06-17T00:00:00.000Z&endDate=2026-06-18T00:00:00.000Z'
const TODAY =
  'api/v1/current/logs?startDate=2026-06-17T00:00:00.000Z&endDate=2026-06-17T23:59:59.999Z'

beforeEach(() => {
  jest.clearAllMocks()
  jest.mocked(globalIsAt).mockImplementation((...screens) => screens.length > 0)
  const now = Date.parse('2026-06-17T22:00-04:00')
  jest.useFakeTimers({ now, doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] })
})

function start(answerTo: (call: Call) => Answer | Promise<Answer> | undefined = () => undefined) {
  const calls = fakeHttp((call) => answerTo(call) ?? { body: [] })
  const store = createSignedInStore()
  const send = senderTo(store)
  const paths = () => calls.map(({ path }) => decodeURIComponent(path))
  return { calls, paths, send }
}

const sleep = {
  bedTime: '2026-06-17T02:00:00.000Z',
  wakeupTime: '2026-06-17T13:15:00.000Z',
  wakeupFeeling: 0.5,
}
const pressures = { systolic: '120', diastolic: '80' }
const nausea = { logTypeId: 7, identifier: 'NAUSEA', grade: 3, notes: 'After lunch', date } as const

test.each([
  [
    'activity',
    submit.submitLogActivityRequest({ logTypeId: 5, duration: '20', notes: '', date }),
    { logTypeId: 5, data: { durationMins: '20', notes: '' } },
    'LogSteps',
  ],
  [
    'feeling',
    submit.submitLogFeelingRequest({ value: 7, date }),
    { logTypeIdentifier: 'FEELING', data: { value: '0.07' } },
    undefined,
  ],
  [
    'symptom',
    submit.submitLogSymptomRequest(nausea),
    { logTypeId: 7, data: { grade: 3, notes: 'After lunch' } },
    'LogSymptoms',
  ],
  [
    'temperature',
    submit.submitLogTemperatureRequest({ value: '37.0', date }),
    { logTypeIdentifier: 'TEMPERATURE', data: { value: '37.0' } },
    'TemperatureLogsList',
  ],
  [
    'weight',
    submit.submitLogWeightRequest({ value: '70', date }),
    { logTypeIdentifier: 'WEIGHT', data: { value: '70' } },
    'WeightLogsList',
  ],
  [
    'sleep',
    submit.submitLogSleepRequest({ value: sleep, date }),
    { logTypeIdentifier: 'WAKEUP_FEELING', data: sleep },
    'SleepLogsList',
  ],
  [
    'bloodPressure',
    submit.submitLogBloodPressureRequest({ value: pressures, date }),
    { logTypeIdentifier: 'BLOOD_PRESSURE', data: pressures },
    'BloodPressureLogsList',
  ],
])(
  'a log of %s is posted as it was dated, reported, and followed by its day',
  async (kind, request, posted, list) => {
    const { calls, paths, send } = start()
    const state = await send(request)
    expect(calls[0].body).toEqual([{ ...posted, date, timezone: 'America/New_York' }])
    expect(paths()).toEqual(['api/v1/logs', DAY, TODAY])
    expect(events.mock.calls.map(([name]) => name)).toContain(`${kind}LoggedSuccessfully`)
    expect(jest.mocked(globalNavigate).mock.calls).toEqual(list ? [[list]] : [])
    expect(getActiveRequests(state)).toEqual([])
  },
)

const onMonday = { date: logTime('2026-06-15T08:00') }

describe.each([
  submit.submitLogActivityRequest({ logTypeId: 5, duration: '20', ...onMonday }),
  submit.submitLogTemperatureRequest({ value: '37.0', ...onMonday }),
  submit.submitLogWeightRequest({ value: '70', ...onMonday }),
  submit.submitLogSleepRequest({ value: sleep, ...onMonday }),
  submit.submitLogBloodPressureRequest({ value: pressures, ...onMonday }),
])('after $type', (request) => {
  test('the list is that of the day of the log, which is not chosen for the next one', async () => {
    const { paths, send } = start()
    const state = await send(request)
    expect(getShownLogDate(state)).toBe('2026-06-15')
    expect(getSelectedLogDate(state)).toBe('2026-06-17')
    expect(paths()[1]).toContain('startDate=2026-06-15')
  })

  test('whoever has left the form meanwhile is left alone, with the day on show', async () => {
    jest.mocked(globalIsAt).mockReturnValue(false)
    const { send } = start(({ method }) => (method === 'GET' ? new Promise(() => {}) : undefined))
    const state = await send(request)
    expect(getShownLogDate(state)).toBe('2026-06-17')
    expect(globalNavigate).not.toHaveBeenCalled()
    expect(getActiveRequests(state)).toEqual([])
  })
})

test('an edit goes to the log’s own address, and is reported as an edit', async () => {
  const { calls, send } = start(({ method }) =>
    method === 'PATCH' ? { body: aLog('NAUSEA', { grade: 3 }) } : undefined,
  )
  await send(
    actions.setFavouriteSymptomsIds(['NAUSEA']),
    submit.editLogSymptomRequest({ ...nausea, logId: 12, editMode: true, shouldNavigate: false }),
  )
  expect(calls[0].path).toBe('api/v1/logs/12')
  expect(calls[0].body).toEqual({ data: { grade: 3, notes: 'After lunch' }, date })
  expect(events).toHaveBeenCalledWith(
    'symptomEdited',
    expect.objectContaining({
      'Symptom ID': 'NAUSEA',
      PrioritisedByCareTeam: false,
      PrioritisedByUser: true,
    }),
  )
  expect(globalNavigate).not.toHaveBeenCalled()
})

test('the next day’s check-in asks about the latest symptom, not the one entered last', async () => {
  const { send } = start()
  const earlier = { ...nausea, identifier: 'HAIR_LOSS', date: logTime('2026-06-17T08:00') }
  const sameDay = await send(
    stateRestored({
      user: { dateCreated: '2026-03-02T09:30:00Z' },
      completeProfile: { cancerTypes: [{ cancerType: 'LUNG' }] },
      log: { lastLog: date },
    }),
    submit.submitLogSymptomRequest(nausea),
    submit.submitLogSymptomRequest(earlier),
    trackAppLaunch(),
  )
  expect(sameDay.modals.modalsList).toEqual([])
  jest.setSystemTime(Date.parse('2026-06-18T07:00-04:00'))
  expect((await send(trackAppLaunch(), trackAppLaunch())).modals.modalsList).toEqual([
    'SYMPTOM_MODAL',
  ])
})

test('health apps are offered once, neither after a night’s sleep nor over what the user is at', async () => {
  const { send } = start()
  const queueAfter = async (...sent: UnknownAction[]) => (await send(...sent)).modals.modalsList
  const weight = submit.submitLogWeightRequest({ value: '70', date })
  const feeling = submit.submitLogFeelingRequest({ value: 30, date, isWaitedFor: false })
  expect(await queueAfter(submit.submitLogSleepRequest({ value: sleep, date }))).toEqual([])
  expect(await queueAfter(feeling)).toEqual([])
  expect(await queueAfter(weight)).toEqual(['HEALTH_KIT_PERMISSION_MODAL'])
  expect(
    await queueAfter(closeModal('HEALTH_KIT_PERMISSION_MODAL'), deleteLogRequest({ logId: 1 })),
  ).toEqual([])
})

describe('the day on show', () => {
  const weighed = { body: [aLog('WEIGHT', { value: '70' })] }

  test('is fetched although the types fail', async () => {
    const { send } = start(({ path }) => (path.endsWith('types') ? { status: 500 } : weighed))
    expect(getLoggedWeight(await send(getLogTypesRequest({ fetchLogs: true })))).toHaveLength(1)
  })

  test('does not take the late answer for another day', async () => {
    const late = lateAnswer<Answer>()
    const { send } = start(({ path }) => (path.includes('current/logs') ? late.answer : undefined))
    await send(
      getLogTypesRequest({ fetchLogs: true }),
      actions.setSelectedLogDate({ selectedDate: '2026-06-16' }),
    )
    late.give(weighed)
    expect(getLoggedWeight(await send({ type: 'MOMENT' }))).toEqual([])
  })

  test.each([
    ['answer', { body: [] }],
    ['failure', { status: 400 }],
  ])('keeps a new log when the %s of an earlier fetch comes late', async (_, outdated) => {
    const late = lateAnswer<Answer>()
    const answers = [late.answer, weighed]
    const { send } = start(({ path }) =>
      decodeURIComponent(path) === DAY ? answers.shift() : undefined,
    )
    await send(
      getLogTypesRequest({ fetchLogs: true }),
      submit.submitLogWeightRequest({ value: 70, date }),
    )
    late.give(outdated)
    expect(getLoggedWeight(await send({ type: 'MOMENT' }))).toHaveLength(1)
  })

  test.each([
    { route: 'TrackStackNavigator', itemId: 'symptoms' },
    { route: 'SelectSymptom' },
  ] as const)(
    'is today again once %j was followed: what is logged then is of now',
    async (target) => {
      const { log } = await start().send(
        actions.setSelectedLogDate({ selectedDate: '2026-06-16' }),
        navigateToBranchLink(target),
      )
      expect(log.selectedDate).toBe('2026-06-17')
    },
  )

  test.each([
    ['the form, which leads to its list', {}, '2026-06-15'],
    ['the check-in, which leads nowhere', { shouldNavigate: false }, '2026-06-17'],
  ])('after a symptom of an earlier day was saved by %s, is %j', async (_, manner, day) => {
    const symptom = { ...nausea, date: logTime('2026-06-15T08:00'), ...manner }
    const { paths, send } = start()
    const state = await send(submit.submitLogSymptomRequest(symptom))
    expect(getShownLogDate(state)).toBe(day)
    expect(getSelectedLogDate(state)).toBe('2026-06-17')
    expect(paths().at(1)).toContain(`startDate=${day}`)
  })

  test('is left alone by the steps sync’s look at the last month', async () => {
    const { paths, send } = start(() => weighed)
    const state = await send(actions.requestDatesToLogSteps())
    expect(paths()).toEqual([
      'api/v1/current/logs?logType=STEPS_APPLE_HEALTH&startDate=2026-05-17T00:00:00.000Z&endDate=2026-06-18T00:00:00.000Z',
    ])
    expect(state.log.datesToLogSteps).toHaveLength(31)
    expect(getLoggedWeight(state)).toEqual([])
  })

  test.each([true, false])(
    'tells of its own failure alone (%p), not of the sync’s',
    async (fails) => {
      const { send } = start(({ path }) =>
        (decodeURIComponent(path) === DAY) === fails ? { status: 400 } : weighed,
      )
      const state = await send(
        getLogTypesRequest({ fetchLogs: true }),
        actions.requestDatesToLogSteps(),
      )
      expect(!!state.failedRequests[getLogsRequest.type]).toBe(fails)
    },
  )
})

test('a log whose deletion got no answer is looked up', async () => {
  const { calls, send } = start(() => ({ status: 504 }))
  await send(deleteLogRequest({ logId: 1 }))
  expect(calls.filter(({ path }) => decodeURIComponent(path) === DAY)).toHaveLength(1)
})

describe('saving the favourites', () => {
  const body = ['P', 'A', 'B', 'C'].map((identifier) => ({
    identifier,
    favouriteType: identifier === 'P' ? 'PROGRAM' : 'USER',
  }))
  const load = getFavouriteLogTypesRequest({ logClass: 'SYMPTOMS' })
  const save = actions.updateFavouriteSymptomsIds(['C', 'D'])
  const changesIn = (calls: Call[]) =>
    calls
      .filter(({ path }) => path.includes('identifier='))
      .map(({ method, path }) => `${method} ${path.at(-1)}`)

  test.each([{ body: { ok: true } }, { text: '' }])(
    'deletes, then adds, and keeps a programme’s priority, when the answers are %p',
    async (answer) => {
      const { calls, send } = start(({ method }) => (method === 'GET' ? { body } : answer))
      const state = await send(load, save)
      expect(changesIn(calls)).toEqual(['DELETE A', 'DELETE B', 'POST D'])
      expect(state.log.logs.favourite.symptoms).toEqual(['C', 'D', 'P'])
      expect(globalGoBack).toHaveBeenCalledTimes(1)
      expect(getActiveRequests(state)).toEqual([])
    },
  )

  test('keeps the form open after a failure, and then sends what the account still lacks', async () => {
    let account = body
    const { calls, send } = start(({ method, path }) => {
      if (method === 'GET') return { body: account }
      if (path.endsWith('B')) return { status: 500 }
      account = account.filter(({ identifier }) => !path.endsWith(identifier))
      return { body: {} }
    })
    const state = await send(load, save)
    expect(state.log.logs.favourite.symptoms).toEqual(['P', 'B', 'C'])
    expect(globalGoBack).not.toHaveBeenCalled()
    await send(save)
    expect(changesIn(calls)).toEqual(['DELETE A', 'DELETE B', 'DELETE B'])
  })

  test('ends with a sign-out, and leaves nothing to the next user', async () => {
    const { calls, send } = start(({ method, path }) =>
      method === 'DELETE' && path.includes('favourite') ? new Promise(() => {}) : { body },
    )
    const state = await send(load, save, logUserOut())
    expect(changesIn(calls)).toEqual(['DELETE A'])
    expect(state.log.logs.favourite.symptoms).toEqual([])
    expect(getActiveRequests(state)).toEqual([])
  })
})
