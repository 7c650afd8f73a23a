import { device } from '@/platform/device'
import type { HealthApp } from './types'

const FIRST_ANDROID_WITH_HEALTH_STORE = 14

function findNativeHealthKit(): Exclude<HealthApp, 'fitbit'> {
  if (device.os !== 'android') return 'appleHealth'
  const hasHealthStore = parseInt(device.systemVersion, 10) >= FIRST_ANDROID_WITH_HEALTH_STORE
  return hasHealthStore ? 'androidHealth' : 'googleFit'
}

/** The phone's own store of health data. */
export const nativeHealthKitKey = findNativeHealthKit()
export const fitBitKey: HealthApp = 'fitbit'
