import { getHealthStore } from '@/platform/healthStore'

/** The phone's health store for a test of logic: it works, until the test has it do otherwise. */
export function spyOnHealthStore() {
  const store = getHealthStore()
  return {
    isAvailable: jest.spyOn(store, 'isHealthKitAvailable'),
    initialize: jest.spyOn(store, 'initializeHealthKit'),
    resume: jest.spyOn(store, 'resumeHealthKit'),
    getStepCount: jest.spyOn(store, 'getStepCount'),
    openApp: jest.spyOn(store, 'openHealthKitApp'),
    disconnect: jest.spyOn(store, 'disconnectHealthKit'),
  }
}
