import * as library from '@kingstinct/react-native-healthkit'

import { appleHealth } from './appleHealth'

jest.mock('@kingstinct/react-native-healthkit', () => ({
  isHealthDataAvailableAsync: jest.fn(),
  queryStatisticsForQuantity: jest.fn(),
  requestAuthorization: jest.fn(),
}))

const { isHealthDataAvailableAsync, queryStatisticsForQuantity, requestAuthorization } =
  jest.mocked(library)

const answerWith = (quantity?: number) =>
  queryStatisticsForQuantity.mockResolvedValue({
    sources: [],
    sumQuantity: quantity === undefined ? undefined : { quantity, unit: 'count' },
  })

test('it asks to read steps and for nothing else', async () => {
  requestAuthorization.mockResolvedValue(true)
  await appleHealth.initializeHealthKit()
  expect(requestAuthorization.mock.lastCall).toEqual([
    { toRead: ['HKQuantityTypeIdentifierStepCount'] },
  ])
})

test.each([
  ['a no', async () => false, 'Unknown error from a native module'],
  [
    'an error without words',
    () => Promise.reject(new Error()),
    'Unknown error from a native module',
  ],
  ['an error', () => Promise.reject(new Error('Missing entitlement')), 'Missing entitlement'],
])('%s fails the connection', async (_, answer, message) => {
  requestAuthorization.mockImplementation(answer)
  await expect(appleHealth.initializeHealthKit()).rejects.toThrow(message)
})

test('a device without health data says so', async () => {
  isHealthDataAvailableAsync.mockResolvedValue(false)
  expect(await appleHealth.isHealthKitAvailable()).toBe(false)
})

test("a day is that of the phone's calendar, also when it has 25 hours", async () => {
  answerWith(5120.5)
  expect(await appleHealth.getStepCount('2026-11-01')).toBe(5120.5)
  expect(queryStatisticsForQuantity.mock.lastCall?.[2]?.filter?.date).toMatchObject({
    startDate: new Date('2026-11-01T04:00:00.000Z'),
    endDate: new Date('2026-11-02T04:59:59.999Z'),
  })
})

test.each([0, undefined])('a day with the sum %s reads as one step', async (sum) => {
  answerWith(sum)
  expect(await appleHealth.getStepCount('2026-06-16')).toBe(1)
})

test('a locked store fails the reading, and is no empty day', async () => {
  queryStatisticsForQuantity.mockRejectedValue(new Error('Protected health data is inaccessible'))
  await expect(appleHealth.getStepCount('2026-06-16')).rejects.toThrow('inaccessible')
})
