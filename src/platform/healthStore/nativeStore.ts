import { device } from '../device'

export type NativeStore = 'appleHealth' | 'googleFit' | 'androidHealth'

const FIRST_ANDROID_WITH_HEALTH_STORE = 14

function findNativeHealthKit(): NativeStore {
  if (device.os !== 'android') return 'appleHealth'
  const hasHealthStore = parseInt(device.systemVersion, 10) >= FIRST_ANDROID_WITH_HEALTH_STORE
  return hasHealthStore ? 'androidHealth' : 'googleFit'
}

/** The phone's own store of health data. */
export const nativeHealthKitKey = findNativeHealthKit()
