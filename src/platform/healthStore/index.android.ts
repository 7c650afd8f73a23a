import { nativeHealthKitKey } from './nativeStore'
import type { HealthStore } from './types'

/** Only the library of this phone's store is ever loaded, when steps are first wanted. */
export const getHealthStore = (): HealthStore =>
  nativeHealthKitKey === 'androidHealth'
    ? require('./healthConnect').healthConnect
    : require('./googleFit').googleFit
