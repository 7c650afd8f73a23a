import type { HealthApp } from '@/core/permissions/types'
import { nativeHealthKitKey } from '@/platform/healthStore/nativeStore'

const names: Record<HealthApp, string> = {
  appleHealth: 'Apple Health',
  androidHealth: 'Health Connect',
  googleFit: 'Google Fit',
  fitbit: 'FitBit',
}

export const nativeHealthKitDisplayName = names[nativeHealthKitKey]
export const fitBitDisplayName = names.fitbit
