import { PermissionsAndroid, Platform } from 'react-native'
import GoogleFit from 'react-native-google-fit'

import { googleFit } from './googleFit'

jest.mock('react-native-google-fit', () => ({
  __esModule: true,
  default: {
    authorize: jest.fn(),
    getDailyStepCountSamples: jest.fn(),
    isAvailable: jest.fn(),
    openFit: jest.fn(),
  },
  BucketUnit: { DAY: 'DAY' },
  Scopes: { FITNESS_ACTIVITY_READ: 'activity.read', FITNESS_BODY_READ: 'body.read' },
}))

const fit = jest.mocked(GoogleFit)
const request = jest.spyOn(PermissionsAndroid, 'request')
const version = jest.spyOn(Platform, 'Version', 'get')

beforeEach(() => {
  jest.clearAllMocks()
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(false)
  request.mockResolvedValue('granted')
  version.mockReturnValue(33)
  fit.authorize.mockResolvedValue({ success: true })
})

test.each([
  [28, 0],
  [29, 1],
])('on API level %i it asks the phone %i times, and Google to read only', async (level, asked) => {
  version.mockReturnValue(level)
  await googleFit.initializeHealthKit()
  expect(request).toHaveBeenCalledTimes(asked)
  expect(fit.authorize).toHaveBeenCalledWith({ scopes: ['activity.read', 'body.read'] })
})

test("a no to the phone's question is a refusal, and Google is not asked", async () => {
  request.mockResolvedValue('denied')
  await expect(googleFit.initializeHealthKit()).rejects.toThrow('Authorization cancelled')
  expect(fit.authorize).not.toHaveBeenCalled()
})

test('after a cancelled sign-in only the switch asks again, after a failed one the sync too', async () => {
  fit.authorize.mockResolvedValue({ success: false, message: 'Authorization cancelled' })
  await expect(googleFit.initializeHealthKit()).rejects.toThrow('Authorization cancelled')
  await expect(googleFit.resumeHealthKit()).rejects.toThrow('Authorization cancelled')
  expect(fit.authorize).toHaveBeenCalledTimes(1)

  fit.authorize.mockResolvedValueOnce({ success: false, message: 'Network error' })
  await expect(googleFit.initializeHealthKit()).rejects.toThrow('Network error')
  fit.authorize.mockResolvedValue({ success: true })
  await googleFit.resumeHealthKit()
  expect(fit.authorize).toHaveBeenCalledTimes(3)
})

test('a phone without the app says so, and opens nothing', async () => {
  fit.isAvailable.mockImplementation((answer) => answer(false, false))
  expect(await googleFit.isHealthKitAvailable()).toBe(false)
  await googleFit.openHealthKitApp()
  expect(fit.openFit).not.toHaveBeenCalled()

  fit.isAvailable.mockImplementation((answer) => answer(true, false))
  await expect(googleFit.isHealthKitAvailable()).rejects.toThrow()
})

test("a day's total is Google's estimate for that local day", async () => {
  const source = (name: string, value: number) => ({
    source: `com.google.android.gms:${name}`,
    steps: [{ date: '2026-06-16', value }],
    rawSteps: [],
  })
  const merged = source('merge_step_deltas', 9000)
  fit.getDailyStepCountSamples.mockResolvedValue([merged, source('estimated_steps', 4200)])
  expect(await googleFit.getStepCount('2026-06-16')).toBe(4200)
  expect(fit.getDailyStepCountSamples.mock.lastCall?.[0]).toMatchObject({
    startDate: '2026-06-16T04:00:00.000Z',
    endDate: '2026-06-17T03:59:59.999Z',
  })
  expect(await googleFit.getStepCount('2026-06-15')).toBe(1)

  fit.getDailyStepCountSamples.mockResolvedValue([merged])
  await expect(googleFit.getStepCount('2026-06-16')).rejects.toThrow('no estimated steps')
})
