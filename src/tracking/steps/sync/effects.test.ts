import { logUserOut } from '@/core/signIn/actions'
import { stateRestored } from '@/core/storedState/actions'
import type { CalendarDate } from '@/core/time/dates'
import { endOfLogDay, startOfLogDay } from '@/core/time/logTime'
import type { LogTime } from '@/core/time/logTime'
import { fakeHttp } from '@test/fakeHttp'
import { spyOnHealthStore } from '@test/healthStore'
import { lateAnswer } from '@test/lateAnswer'
import { setPhoneZone } from '@test/phoneZone'
import { settled } from '@test/settled'
import { createSignedInStore } from '@test/signedInStore'
import { setDatesToLogSteps } from '../../log/actions'
import { syncSteps } from './actions'

const [EARLIER, YESTERDAY, TODAY] = ['2026-06-15', '2026-06-16', '2026-06-17'] as const
const PHONE_STEPS = 8

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(`${TODAY}T10:00`), doNotFake: ['setImmediate', 'nextTick'] })
})
afterEach(() => jest.restoreAllMocks())

function start(totals: Partial<Record<CalendarDate, number>>, log: object = {}) {
  const health = spyOnHealthStore()
  health.getStepCount.mockImplementation(async (day) => totals[day] ?? Promise.reject('Locked'))
  const calls = fakeHttp(() => ({ body: [] }))
  const store = createSignedInStore()
  store.dispatch(
    stateRestored({
      permissions: { healthApps: { appleHealth: { permissionState: 'GRANTED' } } },
      log: { selectedDate: TODAY, steps: { logTypeIds: { ios: PHONE_STEPS } }, ...log },
    }),
  )
  async function sync(...times: LogTime[]) {
    store.dispatch(setDatesToLogSteps(times))
    store.dispatch(syncSteps(times))
    await settled()
  }
  const posts = () => calls.filter(({ method }) => /post/i.test(method)).map(({ body }) => body)
  return { health, store, sync, posts, log: () => store.getState().log }
}

describe.each(['America/New_York', 'Asia/Tokyo'])('in %s', (zone) => {
  setPhoneZone(zone)

  test('the days that have steps go in one request, each once and as it was listed', async () => {
    const { sync, posts, log } = start({ '2026-06-14': 0, [YESTERDAY]: 1200.5, [TODAY]: 300 })
    const ends = (['2026-06-14', EARLIER, YESTERDAY] as const).map(endOfLogDay)
    await sync(startOfLogDay(YESTERDAY), ...ends, startOfLogDay(TODAY))
    expect(posts()).toMatchObject([
      [
        { logTypeId: PHONE_STEPS, data: { value: 1200.5 }, date: endOfLogDay(YESTERDAY) },
        { logTypeId: PHONE_STEPS, data: { value: 300 }, date: startOfLogDay(TODAY) },
      ],
    ])
    expect(log().datesToLogSteps).toBeNull()
  })

  test.each([
    ['today, and no more than recorded', startOfLogDay(TODAY), 5000, TODAY, 0],
    ['today, and one more', startOfLogDay(TODAY), 5001, TODAY, 1],
    ["today, while a busier day's steps are shown", startOfLogDay(TODAY), 300, YESTERDAY, 1],
    ['the end of yesterday, with fewer than today', endOfLogDay(YESTERDAY), 300, TODAY, 1],
    ['a day without steps', endOfLogDay(YESTERDAY), 0, TODAY, 0],
  ])('%s', async (_, time, total, selectedDate, requests) => {
    const steps = { logTypeIds: { ios: PHONE_STEPS }, platformSteps: 5000 }
    const { sync, posts } = start({ [TODAY]: total, [YESTERDAY]: total }, { selectedDate, steps })
    await sync(time)
    expect(posts()).toHaveLength(requests)
  })
})

test('without the types nothing is read, and the list stays', async () => {
  const { sync, health, log } = start({ [TODAY]: 300 }, { steps: {} })
  await sync(startOfLogDay(TODAY))
  expect(health.getStepCount).not.toHaveBeenCalled()
  expect(log().datesToLogSteps).toEqual([startOfLogDay(TODAY)])
})

test('a store that is absent or fails leaves its error until the next run', async () => {
  const { sync, health, log, posts } = start({ [TODAY]: 0 })
  health.isAvailable.mockResolvedValueOnce(false)
  await sync(startOfLogDay(TODAY))
  expect(log()).toMatchObject({
    stepsToLog: { error: 'HealthKit not available' },
    datesToLogSteps: null,
  })
  health.resume.mockRejectedValueOnce('Out of order')
  await sync(startOfLogDay(TODAY))
  expect(log().stepsToLog.error).toBe('Out of order')
  expect(health.getStepCount).not.toHaveBeenCalled()
  await sync(startOfLogDay(TODAY))
  expect(log().stepsToLog.error).toBeNull()
  expect(posts()).toEqual([])
})

test('a run waits for the one before, which leaves its list alone', async () => {
  const { sync, health, log, posts } = start({ [EARLIER]: 100, [YESTERDAY]: 200 })
  const [first, second] = [lateAnswer(), lateAnswer()]
  health.resume.mockReturnValueOnce(first.answer).mockReturnValueOnce(second.answer)
  await sync(endOfLogDay(EARLIER))
  await sync(endOfLogDay(YESTERDAY))
  expect(health.resume).toHaveBeenCalledTimes(1)
  first.give()
  await settled()
  expect(log().datesToLogSteps).toEqual([endOfLogDay(YESTERDAY)])
  second.give()
  await settled()
  expect(posts()).toMatchObject([[{ data: { value: 100 } }], [{ data: { value: 200 } }]])
})

test('neither a run nor one that waits posts anything after a sign-out', async () => {
  const { sync, health, store, posts } = start({ [EARLIER]: 100, [YESTERDAY]: 200 })
  const slow = lateAnswer()
  health.resume.mockReturnValueOnce(slow.answer)
  await sync(endOfLogDay(EARLIER))
  await sync(endOfLogDay(YESTERDAY))
  store.dispatch(logUserOut())
  slow.give()
  await settled()
  expect(health.getStepCount).not.toHaveBeenCalled()
  expect(posts().filter(Array.isArray)).toEqual([])
})
