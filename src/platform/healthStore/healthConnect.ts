import {
  aggregateRecord,
  getSdkStatus,
  initialize,
  openHealthConnectSettings,
  requestPermission,
  revokeAllPermissions,
} from 'react-native-health-connect'

import { endOfDay, startOfDay } from '@/core/time/days'
import type { HealthStore } from './types'

const SDK_AVAILABLE = 3

async function checkAvailability() {
  if ((await getSdkStatus()) === SDK_AVAILABLE) return true
  throw new Error('Android Health is not supported by your phone')
}

/** The permission outlives the app's process and the client does not, so every use begins here. */
async function startClient() {
  if (!(await initialize())) throw new Error('Health Connect could not be started')
}

export const healthConnect: HealthStore = {
  isHealthKitAvailable: checkAvailability,
  async initializeHealthKit() {
    await startClient()
    await requestPermission([{ accessType: 'read', recordType: 'Steps' }])
  },
  resumeHealthKit: startClient,
  async getStepCount(day) {
    await startClient()
    // Unlike a sum of the records, it counts a walk once that phone and watch both recorded.
    const { COUNT_TOTAL } = await aggregateRecord({
      recordType: 'Steps',
      timeRangeFilter: {
        operator: 'between',
        startTime: startOfDay(day).toISOString(),
        endTime: endOfDay(day).toISOString(),
      },
    })
    return COUNT_TOTAL || 0
  },
  async openHealthKitApp() {
    await checkAvailability()
    openHealthConnectSettings()
  },
  async disconnectHealthKit() {
    await startClient()
    await revokeAllPermissions()
  },
}
