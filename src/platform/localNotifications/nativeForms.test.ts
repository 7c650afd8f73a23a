import { triggerOf } from './nativeForms'

jest.mock('react-native-notify-kit', () => require('react-native-notify-kit/jest-mock'))

const DUE = Date.parse('2026-06-17T08:00Z')
const data = { deepLink: '', itemId: '', eventType: '' }

test.each([0, 1, 500, 999])(
  'a reminder handed over %i ms before its time is still ahead when iOS has cut it to seconds',
  (early) => {
    const now = DUE - early
    jest.useFakeTimers({ now })
    const { timestamp } = triggerOf({ id: 'a', body: '', timestamp: DUE, data })
    const wholeSeconds = Math.floor(timestamp / 1000) * 1000
    expect(wholeSeconds - now).toBeGreaterThanOrEqual(1000)
  },
)
