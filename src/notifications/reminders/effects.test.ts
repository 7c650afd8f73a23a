import { setLastUser } from '@/accounts/authentication/actions'
import { verifyOtpCodeOnSignInRequest } from '@/accounts/authentication/codeRequests'
import { signinRequest } from '@/accounts/authentication/requests'
import { getErrorMessage } from '@/core/errors/selectors'
import { setPushNotificationsPermission } from '@/core/permissions/actions'
import { getPushNotificationsPermissionState } from '@/core/permissions/selectors'
import { anotherUserSignedIn, logUserOut, userAskedToSignOut } from '@/core/signIn/actions'
import { stateRestored } from '@/core/storedState/actions'
import { HOUR, MINUTE, SECOND } from '@/core/time/durations'
import { toInstant } from '@/core/time/instants'
import { crashReporting } from '@/platform/crashReporting'
import { localNotifications } from '@/platform/localNotifications'
import { inTurn } from '@/platform/localNotifications/inTurn'
import { reloadTodaySchedule } from '@/schedule/events/actions'
import {
  logMedicationBulkRequest,
  logMedicationRequest,
  unlogMedicationRequest,
} from '@/schedule/events/requests'
import { togglePushNotifications } from '@/settings/notifications/actions'
import { fakeHttp } from '@test/fakeHttp'
import type { Answer } from '@test/fakeHttp'
import { lateAnswer } from '@test/lateAnswer'
import { forgetEverything } from '@test/phoneServices'
import { noEvents } from '@test/scheduleRecords'
import { ANN, createSignedInStore } from '@test/signedInStore'
import { followPhonesPermission, requestUserPermission } from '../permission/actions'
import { getPushNotificationsSchedule } from './actions'

const NOW = Date.parse('2026-06-17T10:00Z')
const WHOLE_RUN = 10_000

const reminder = (item: string, hours: number) => ({
  date: toInstant(NOW + hours * HOUR),
  message: 'It is time',
  links: { default: 'torvanel://mycare', taken: `torvanel://mycare/${item}` },
})
const doses = (name: string, length: number, firstHour = 1) =>
  Array.from({ length }, (_, index) => reminder(`medication/${name}${index}`, firstHour + index))

const pass = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds)
const openHome = () => {
  store.dispatch(reloadTodaySchedule())
  return pass(WHOLE_RUN)
}
const pendingItems = async () =>
  (await localNotifications.getPendingIds()).map((id) => id.split('-')[1])

/** Each reminder keeps the phone busy for 100 ms. */
function slowThePhone() {
  const { schedule } = localNotifications
  jest.spyOn(localNotifications, 'schedule').mockImplementation((notification) => {
    inTurn(() => new Promise((resolve) => setTimeout(resolve, 100)))
    return schedule(notification)
  })
}

let answer: Answer | Promise<Answer>
let store: ReturnType<typeof createSignedInStore>

async function fetchSchedule(next: typeof answer, time = WHOLE_RUN) {
  answer = next
  store.dispatch(getPushNotificationsSchedule())
  await pass(time)
}

beforeEach(async () => {
  forgetEverything()
  jest.restoreAllMocks()
  jest.useFakeTimers({ now: NOW, doNotFake: ['nextTick', 'queueMicrotask'] })
  answer = { body: doses('old', 2) }
  fakeHttp(({ path }) => (path.includes('notifications') ? answer : { body: noEvents }))
  store = createSignedInStore()
  store.dispatch(setPushNotificationsPermission({ permissionState: 'GRANTED' }))
  await openHome()
})

test.each<[string, Answer]>([
  ['comes', { body: noEvents }],
  ['fails to come', { status: 500 }],
])('when a schedule %s, what the carer has changed changes the reminders', async (_, schedule) => {
  fakeHttp(({ path }) => (path.includes('notifications') ? { body: doses('new', 2) } : schedule))
  await openHome()
  expect(await pendingItems()).toEqual(['new0', 'new1'])
})

test('what was changed here does not wait for a schedule that is slow in coming', async () => {
  const slow = lateAnswer<Answer>()
  fakeHttp(({ path }) => {
    if (path.includes('notifications')) return { body: doses('new', 2) }
    return path.includes('/log') ? { body: {} } : slow.answer
  })
  store.dispatch(unlogMedicationRequest({ medicationEventId: 'new0' }))
  await pass(SECOND)
  expect(await pendingItems()).toEqual(['new0', 'new1'])
})

test.each<[string, Answer, string[]]>([
  ['an empty schedule cancels all', { body: [] }, []],
  ['a failure changes nothing', { status: 400 }, ['old0', 'old1']],
  ['an answer that is no list changes nothing', { body: { msg: 'ok' } }, ['old0', 'old1']],
  [
    'damaged records cost only themselves',
    { body: [null, { date: 'soon' }, ...doses('a', 1)] },
    ['a0'],
  ],
  [
    'reminders with one item id stand side by side',
    {
      body: [
        reminder('medication/7', 1),
        reminder('appointment/7', 1),
        reminder('medication/7', 2),
      ],
    },
    ['7', '7', '7'],
  ],
  [
    'past records do not use up the limit',
    { body: [...doses('past', 10, -10), ...doses('a', 70)] },
    Array.from({ length: 63 }, (_, index) => `a${index}`),
  ],
])('%s', async (_, next, items) => {
  await fetchSchedule(next)
  expect(await pendingItems()).toEqual(items)
})

test.each([0, 50, 100, 950])(
  'a run that is %i ms old puts nothing back after the next',
  async (age) => {
    slowThePhone()
    await fetchSchedule({ body: doses('stopped', 30) }, age)
    await fetchSchedule({ body: doses('new', 2) })
    expect(await pendingItems()).toEqual(['new0', 'new1'])
  },
)

test('an app that is closed early in a run has kept every reminder, and made the change', async () => {
  const [stopped, ...kept] = doses('a', 40)
  await fetchSchedule({ body: [stopped, ...kept] })
  slowThePhone()
  await fetchSchedule({ body: [...kept, reminder('medication/added', 50)] }, 150)
  const atTheClose = await pendingItems()
  await pass(WHOLE_RUN)
  expect(atTheClose).toEqual([...kept.map((_, index) => `a${index + 1}`), 'added'])
})

test('a reminder that the phone holds already gets its new text, also at the second try', async () => {
  const schedule = jest
    .spyOn(localNotifications, 'schedule')
    .mockRejectedValueOnce(new Error('Busy'))
  await fetchSchedule({ body: [{ ...reminder('medication/old0', 1), message: 'Take 40 mg' }] })
  expect(schedule.mock.calls.map(([{ body }]) => body)).toEqual(['Take 40 mg', 'Take 40 mg'])
})

test('the phone is not kept busy with reminders that it holds as they are', async () => {
  const schedule = jest.spyOn(localNotifications, 'schedule')
  await fetchSchedule({ body: [...doses('old', 2), reminder('medication/added', 3)] })
  expect(schedule.mock.calls.map(([{ data }]) => data.itemId)).toEqual(['added'])
  expect(await pendingItems()).toEqual(['old0', 'old1', 'added'])
})

test('a return to the app plans the reminders that have come within reach', async () => {
  answer = { body: doses('next', 3) }
  store.dispatch(followPhonesPermission())
  await pass(WHOLE_RUN)
  expect(await pendingItems()).toEqual(['next0', 'next1', 'next2'])
})

test('a slow answer gives way to what a later fetch has brought', async () => {
  const late = lateAnswer<Answer>()
  await fetchSchedule(late.answer, 50)
  await fetchSchedule({ body: doses('new', 2) }, 50)
  late.give({ body: doses('late', 2) })
  await pass(WHOLE_RUN)
  expect(await pendingItems()).toEqual(['new0', 'new1'])
})

test('a dose that is logged while the reminders are fetched does not come back with a slow answer', async () => {
  const late = lateAnswer<Answer>()
  await fetchSchedule(late.answer, 50)
  answer = { status: 500 }
  store.dispatch(logMedicationRequest({ medicationEventId: 'old0', date: NOW, notes: '' }))
  await pass(SECOND)
  late.give({ body: doses('old', 2) })
  await pass(SECOND)
  expect(await pendingItems()).toEqual(['old1'])
})

test('a dose that is logged after a forced sign-out leaves the reminders that the phone has kept', async () => {
  store.dispatch(logUserOut())
  fakeHttp(({ path }) => (path.includes('/log') ? { body: {} } : { status: 500 }))
  store.dispatch(stateRestored({ user: { email: ANN, id: 1, isAuthenticated: true } }))
  store.dispatch(logMedicationRequest({ medicationEventId: 'other', date: NOW, notes: '' }))
  await pass(SECOND)
  expect(await pendingItems()).toEqual(['old0', 'old1'])
})

describe('reminders that could not be fetched', () => {
  const countFetches = () => {
    const paths: string[] = []
    fakeHttp(({ path }) => {
      paths.push(path)
      return path.includes('notifications') ? answer : { body: {} }
    })
    return () => paths.filter((path) => path.includes('notifications')).length
  }

  test('are fetched again after growing pauses, without a word, until they come', async () => {
    const fetches = countFetches()
    await fetchSchedule({ status: 500 }, 0)
    await pass(5 * MINUTE)
    expect(fetches()).toBeGreaterThan(3)
    expect(fetches()).toBeLessThan(8)
    expect(getErrorMessage(store.getState())).toBeUndefined()

    answer = { body: doses('new', 1) }
    await pass(5 * MINUTE)
    expect(await pendingItems()).toEqual(['new0'])
    const needed = fetches()
    await pass(HOUR)
    expect(fetches()).toBe(needed)
  })

  test.each([logUserOut(), togglePushNotifications()])('are left alone after %j', async (end) => {
    const fetches = countFetches()
    await fetchSchedule({ status: 500 }, SECOND)
    store.dispatch(end)
    await pass(HOUR)
    expect(fetches()).toBe(1)
  })
})

test.each([
  ['a dose', logMedicationRequest({ medicationEventId: 'a1', date: NOW, notes: '' }), ['a0', 'a2']],
  [
    'a group',
    logMedicationBulkRequest({
      medicationEvents: ['a0', 'a2'].map((medicationEventId) => ({ medicationEventId, notes: '' })),
      date: NOW,
    }),
    ['a1'],
  ],
])('%s that is logged loses its reminder, also on a line that then fails', async (_, log, left) => {
  await fetchSchedule({ body: doses('a', 3) })
  fakeHttp(({ path }) => (path.includes('/log') ? { body: {} } : { status: 500 }))
  store.dispatch(log)
  await pass(SECOND)
  expect(await pendingItems()).toEqual(left)
})

test.each([
  [userAskedToSignOut(), 0],
  [anotherUserSignedIn(), 0],
  [togglePushNotifications(), 0],
  [logUserOut(), 30],
])('%j in the middle of a run leaves %i reminders', async (action, count) => {
  slowThePhone()
  await fetchSchedule({ body: doses('a', 30) }, 450)
  answer = { status: 400 }
  store.dispatch(action)
  await pass(WHOLE_RUN)
  expect(await pendingItems()).toHaveLength(count)
})

test('a reminder that the phone refuses or drops is tried three times, and the rest go on', async () => {
  const report = jest.spyOn(crashReporting, 'captureMessage').mockImplementation()
  jest
    .spyOn(localNotifications, 'schedule')
    .mockRejectedValueOnce(new Error('Busy'))
    .mockResolvedValueOnce()
    .mockResolvedValueOnce()
    .mockRejectedValueOnce(new Error('Busy'))
    .mockResolvedValueOnce()
  await fetchSchedule({ body: doses('a', 3) })
  expect(await pendingItems()).toEqual(['a1', 'a2'])
  expect(report).toHaveBeenCalledTimes(1)
})

test('reminders that were turned off stay off until they are asked for', async () => {
  store.dispatch(togglePushNotifications())
  await pass(WHOLE_RUN)
  store.dispatch(followPhonesPermission())
  await fetchSchedule(answer)
  expect(getPushNotificationsPermissionState(store.getState())).toBe('DECLINED')
  expect(await pendingItems()).toEqual([])

  store.dispatch(requestUserPermission())
  await pass(WHOLE_RUN)
  expect(await pendingItems()).toEqual(['old0', 'old1'])
})

test.each([
  ['the next user', ['old0', 'old1'], 2],
  ['the same user', [], 1],
])(
  'after one has turned reminders off, %s signs in to the reminders %j',
  async (_, items, userId) => {
    store.dispatch(setLastUser({ id: 1, email: ANN }))
    store.dispatch(togglePushNotifications())
    store.dispatch(userAskedToSignOut())
    await pass(WHOLE_RUN)
    const email = `user${userId}@example.org`
    fakeHttp(({ path }) => {
      if (path.includes('login')) return { body: { userId, accessToken: 'access' } }
      if (path.includes('notifications')) return answer
      return { body: { email, userRole: 'PATIENT', accessToken: 'access' } }
    })
    store.dispatch(signinRequest({ email, password: 'secret' }))
    await pass(WHOLE_RUN)
    store.dispatch(verifyOtpCodeOnSignInRequest({ OTPCode: '1234', phoneNumber: false }))
    await pass(WHOLE_RUN)
    expect(await pendingItems()).toEqual(items)
  },
)
