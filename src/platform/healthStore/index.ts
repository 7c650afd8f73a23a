import type { HealthStore } from './types'

/** Its library is loaded when steps are first wanted. */
export const getHealthStore = (): HealthStore => require('./appleHealth').appleHealth
