import { buildSettings } from '../buildSettings'
import { appleHealthKitErrors, EMPTY_DAY } from './types'
import type { HealthStore } from './types'

// A browser counts no steps: its page tells the days' totals, and how connecting is to end.
const storeIs = (condition: 'absent' | 'refused' | 'failing' | 'unreadable') =>
  buildSettings.HEALTH_STORE === condition

async function initialize() {
  if (storeIs('refused')) throw new Error(appleHealthKitErrors.genericError)
  if (storeIs('failing')) throw new Error('The health store is out of order')
}

const pageStore: HealthStore = {
  isHealthKitAvailable: async () => !storeIs('absent'),
  initializeHealthKit: initialize,
  resumeHealthKit: initialize,
  async getStepCount(day) {
    if (storeIs('unreadable')) throw new Error('The health store gives no steps')
    return JSON.parse(buildSettings.STEPS_BY_DAY ?? '{}')[day] || EMPTY_DAY
  },
  openHealthKitApp: async () => {},
  disconnectHealthKit: async () => {},
}

export const getHealthStore = () => pageStore
