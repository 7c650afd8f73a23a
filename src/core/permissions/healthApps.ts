import type { HealthApp } from './types'

export const fitBitKey: HealthApp = 'fitbit'
