import { logUserOut } from '@/core/signIn/actions'
import { getCurrentLogsRequest } from '@/tracking/log/requests'
import { fakeHttp } from '@test/fakeHttp'
import type { Answer } from '@test/fakeHttp'
import { aLog } from '@test/logs'
import { settled } from '@test/settled'
import { createSignedInStore } from '@test/signedInStore'
import { setDateFirstSeenWeeklyEmails, setWeeklyEmailsCardPressed } from './weeklyEmails/actions'

const weighing = (value: number) => ({ body: [aLog('WEIGHT', { value })] })

/** A phone whose requests for today's logs wait until the test answers them. */
function start() {
  const waiting: ((answer: Answer) => void)[] = []
  fakeHttp(({ path }) =>
    path.includes('current/logs') ? new Promise((done) => waiting.push(done)) : {},
  )
  const store = createSignedInStore()
  const dashboard = () => store.getState().dashboard
  return {
    store,
    dashboard,
    weights: () => dashboard().logs.WEIGHT.map(({ data }) => data.value),
    async ask(manner?: { isWaitedFor: boolean }) {
      store.dispatch(getCurrentLogsRequest(manner))
      await settled()
      const answer = waiting[waiting.length - 1]
      return (given: Answer) => (answer(given), settled())
    },
  }
}

test('an answer that a later one has overtaken is dropped', async () => {
  const { ask, weights } = start()
  const [first, second] = [await ask(), await ask()]
  await second(weighing(71))
  await first(weighing(70))
  expect(weights()).toEqual([71])
})

test('an answer from before the last request does not end the wait', async () => {
  const { ask, dashboard } = start()
  const first = await ask()
  await ask()
  await first(weighing(70))
  expect(dashboard().areLogsFetched).toBe(false)
})

test('a refresh in the background shows no wait', async () => {
  const { ask, weights, dashboard } = start()
  const first = await ask()
  await first(weighing(70))
  const refresh = await ask({ isWaitedFor: false })
  expect(dashboard().areLogsFetched).toBe(true)
  await refresh(weighing(71))
  expect(weights()).toEqual([71])
})

test.each([
  ['fails', { status: 500 }],
  ['is answered with nothing', { text: '' }],
])('a refresh that %s keeps the logs and ends the wait', async (_, answer) => {
  const { ask, weights, dashboard } = start()
  const first = await ask()
  await first(weighing(70))
  const refresh = await ask()
  expect(dashboard().areLogsFetched).toBe(false)
  await refresh(answer)
  expect([weights(), dashboard().areLogsFetched]).toEqual([[70], true])
})

test('a sign-out takes the logs away, late ones too, and leaves the marks of the phone', async () => {
  const { store, ask, weights, dashboard } = start()
  const [first, late] = [await ask(), await ask()]
  await first(weighing(70))
  store.dispatch(setDateFirstSeenWeeklyEmails('2026-06-17T09:00:00.000Z'))
  store.dispatch(setWeeklyEmailsCardPressed())
  store.dispatch(logUserOut())
  await late(weighing(71))
  expect(weights()).toEqual([])
  expect(dashboard()).toMatchObject({
    dateFirstSeenWeeklyEmails: '2026-06-17T09:00:00.000Z',
    weeklyEmailsCardPressed: true,
  })
})
