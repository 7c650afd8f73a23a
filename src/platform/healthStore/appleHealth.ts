import {
  isHealthDataAvailableAsync,
  queryStatisticsForQuantity,
  requestAuthorization,
} from '@kingstinct/react-native-healthkit'
import { Linking } from 'react-native'

import { endOfDay, startOfDay } from '@/core/time/days'
import { appleHealthKitErrors, EMPTY_DAY } from './types'
import type { HealthStore } from './types'

const STEP_COUNT = 'HKQuantityTypeIdentifierStepCount'
const HEALTH_APP = 'x-apple-health://'

/** The phone asks the user once; the library needs the call after every start, or a query crashes. */
async function authorise() {
  const isDone = await requestAuthorization({ toRead: [STEP_COUNT] }).catch((error) => {
    if (error?.message) throw error
  })
  if (!isDone) throw new Error(appleHealthKitErrors.genericError)
}

export const appleHealth: HealthStore = {
  isHealthKitAvailable: () => isHealthDataAvailableAsync(),
  initializeHealthKit: authorise,
  resumeHealthKit: authorise,
  async getStepCount(day) {
    const date = { startDate: startOfDay(day), endDate: endOfDay(day), strictStartDate: true }
    // The library answers HealthKit's "no data" error with statistics that have no sum.
    const { sumQuantity } = await queryStatisticsForQuantity(STEP_COUNT, ['cumulativeSum'], {
      filter: { date },
      unit: 'count',
    })
    return sumQuantity?.quantity || EMPTY_DAY
  },
  openHealthKitApp: () => Linking.openURL(HEALTH_APP),
  // Only the user can withdraw a permission, in the Health app.
  disconnectHealthKit: async () => {},
}
