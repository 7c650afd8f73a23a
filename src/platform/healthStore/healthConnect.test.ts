import * as library from 'react-native-health-connect'

import { healthConnect } from './healthConnect'

jest.mock('react-native-health-connect', () => ({
  aggregateRecord: jest.fn(),
  getSdkStatus: jest.fn(),
  initialize: jest.fn(),
  openHealthConnectSettings: jest.fn(),
  requestPermission: jest.fn(),
  revokeAllPermissions: jest.fn(),
}))

const client = jest.mocked(library)

/** As after a start of the app: nothing works before the client is initialised. */
beforeEach(() => {
  jest.resetAllMocks()
  const onceStarted =
    <Answer>(answer: Answer) =>
    async () => {
      if (!client.initialize.mock.calls.length) throw new Error('Client is not initialized')
      return answer
    }
  client.initialize.mockResolvedValue(true)
  client.requestPermission.mockImplementation(onceStarted([]))
  client.revokeAllPermissions.mockImplementation(onceStarted(undefined))
  client.aggregateRecord.mockImplementation(
    onceStarted({ recordType: 'Steps', COUNT_TOTAL: 4200, dataOrigins: [] } as never),
  )
})

test('after a restart it reads the total of the local day, and asks the user nothing', async () => {
  expect(await healthConnect.getStepCount('2026-06-16')).toBe(4200)
  await healthConnect.resumeHealthKit()
  expect(client.aggregateRecord).toHaveBeenCalledWith({
    recordType: 'Steps',
    timeRangeFilter: {
      operator: 'between',
      startTime: '2026-06-16T04:00:00.000Z',
      endTime: '2026-06-17T03:59:59.999Z',
    },
  })
  expect(client.requestPermission).not.toHaveBeenCalled()
})

test('a refusal passes the connection, and fails the readings', async () => {
  await healthConnect.initializeHealthKit()
  expect(client.requestPermission).toHaveBeenCalledWith([
    { accessType: 'read', recordType: 'Steps' },
  ])
  client.aggregateRecord.mockRejectedValue(new Error('Caller lacks READ_STEPS'))
  await expect(healthConnect.getStepCount('2026-06-16')).rejects.toThrow('READ_STEPS')
})

test('a client that does not start fails the connection', async () => {
  client.initialize.mockResolvedValue(false)
  await expect(healthConnect.initializeHealthKit()).rejects.toThrow('could not be started')
})

test('after a restart it can still give its permissions back', async () => {
  await healthConnect.disconnectHealthKit()
  expect(client.revokeAllPermissions).toHaveBeenCalled()
})

test('only a phone with a working Health Connect passes the check and opens it', async () => {
  client.getSdkStatus.mockResolvedValue(2)
  await expect(healthConnect.isHealthKitAvailable()).rejects.toThrow('not supported by your phone')
  await expect(healthConnect.openHealthKitApp()).rejects.toThrow('not supported by your phone')
  client.getSdkStatus.mockResolvedValue(3)
  expect(await healthConnect.isHealthKitAvailable()).toBe(true)
  await healthConnect.openHealthKitApp()
  expect(client.openHealthConnectSettings).toHaveBeenCalledTimes(1)
})
