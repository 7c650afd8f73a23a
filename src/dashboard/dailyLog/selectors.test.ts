/*
 * Checks the cards of the daily log by way of a store, not by handing entries to the text
 * functions. stripOf restores a user and a choice of log classes, feeds in a successful response
 * and reads the finished list for one fixed day. The cases cover the order of the cards, what
 * counts as done today and the wording.
 */
import { stateRestored } from '@/core/storedState/actions'
import { dailyLogOrder } from '@/tracking/log/dailyLogOrder'
import { getCurrentLogsRequest } from '@/tracking/log/requests'
import type { LogEntry } from '@/tracking/log/types'
import { responseWith } from '@test/fakeHttp'
import { aLog } from '@test/logs'
import { createSignedOutStore } from '@test/signedOutStore'
import { getCompleteDailyLogList } from './selectors'

/**
 * Switches on every class in dailyLogOrder, so that no card is absent by the user's choice. The
 * day asked for is the one that the helpers at and night build their logs around.
 */
function stripOf(data: LogEntry[], user = {}) {
  const selectedLogTypes = Object.fromEntries(dailyLogOrder.map((logClass) => [logClass, true]))
  const response = responseWith(data)
  const store = createSignedOutStore()
  store.dispatch(stateRestored({ user, log: { selectedLogTypes } }))
  store.dispatch(getCurrentLogsRequest.succeeded({ payload: {}, response }))
  return getCompleteDailyLogList(store.getState(), '2026-06-17')
}

/**
 * The time begins with the day of the month: '17T09:00' becomes 2026-06-17T09:00. It carries no
 * zone, unlike the UTC times of night.
 */
const at = (type: string, time: string) => aLog(type, { value: 1 }, `2026-06-${time}`)
const night = (bedTime: string, wakeupTime: string) =>
  aLog('WAKEUP_FEELING', {
    bedTime: `2026-06-16T${bedTime}:00.000Z`,
    wakeupTime: `2026-06-17T${wakeupTime}:00.000Z`,
  })

// Logged classes come first, the newest leading, and the others fill up behind them. In the last
// case a symptom and a temperature share 10:00, and the temperature is expected first, although
// symptoms lead when nothing is logged.
test.each([
  ['nothing is logged', [], ['SYMPTOMS', 'TEMPERATURE', 'FEELING', 'ACTIVITY']],
  [
    'the latest log leads',
    [at('WEIGHT', '17T09:00'), at('FEELING', '17T08:00')],
    ['WEIGHT', 'FEELING', 'SYMPTOMS', 'TEMPERATURE'],
  ],
  [
    'two were logged at once',
    [at('FEELING', '17T11:00'), at('NAUSEA', '17T10:00'), at('TEMPERATURE', '17T10:00')],
    ['FEELING', 'TEMPERATURE', 'SYMPTOMS', 'ACTIVITY'],
  ],
])('the first cards when %s', (_, logs, order) => {
  expect(
    stripOf(logs)
      .slice(0, 4)
      .map(({ logType }) => logType),
  ).toEqual(order)
})

// The two logs lie a minute apart, on either side of midnight. The weight keeps its card, but with
// the invitation as its text.
test('logs of yesterday do not stand as done today', () => {
  const strip = stripOf([at('FEELING', '17T00:00'), at('WEIGHT', '16T23:59')])
  expect(strip.filter(({ isLogged }) => isLogged).map(({ logType }) => logType)).toEqual([
    'FEELING',
  ])
  expect(strip.map(({ text }) => text)).toContain('Log your weight')
})

const uncounted = aLog('STEPS_FITBIT', {})

// Beside a walk the card does count as logged, yet it leaves the line of steps out and does not
// claim "No steps".
test('steps of which the number is missing are not done, and not none', () => {
  const card = (...logs: LogEntry[]) => stripOf(logs).find(({ logType }) => logType === 'ACTIVITY')
  expect(card(uncounted)).toMatchObject({ isLogged: false, text: 'Log your activities' })
  expect(card(uncounted, aLog('WALKING', { durationMins: 20 }))).toMatchObject({
    isLogged: true,
    text: '1 activity',
  })
})

// The logged card leads the strip, hence the [0] below. For the first case, 0.29 * 100 is
// 28.999999999999996 in floating point, so cutting off the decimals would read 28%. For the
// temperature, 38 * 9 / 5 + 32 is 100.4.
test.each([
  ['29% in control', [aLog('FEELING', { value: '0.29' }), aLog('FEELING', { value: '0.9' })]],
  ['2 symptoms logged', [aLog('NAUSEA', { grade: 1 }), aLog('NAUSEA', { grade: 2 })]],
  ['No steps\n1 activity', [aLog('WALKING', { durationMins: 20 })]],
  [
    '5500 steps\nNo activities',
    [
      aLog('STEPS_APPLE_HEALTH', { value: 4000 }),
      aLog('STEPS_FITBIT', { value: '5200' }),
      aLog('STEPS_MANUAL_ADDITION', { value: '300' }),
    ],
  ],
  ['Logged\n100.4 °F', [aLog('TEMPERATURE', { value: '38', unit: 'celsius' })]],
  ['Logged\n11st 0lbs', [aLog('WEIGHT', { value: '70', unit: 'kilograms' })]],
  ['Logged 6 hours', [night('23:30', '06:10')]],
  ['Logged 1 hour of sleep', [night('23:30', '00:30')]],
  ['Logged 120/80', [aLog('BLOOD_PRESSURE', { systolic: '120', diastolic: 80 })]],
])('a card reads %j, in the units of the user', (text, logs) => {
  expect(stripOf(logs, { temperatureUnit: 'fahrenheit', weightUnit: 'stones' })[0].text).toBe(text)
})
