import { nativeHealthKitKey } from '@/core/permissions/healthApps'
import type { HealthApp } from '@/core/permissions/types'

const names: Record<HealthApp, string> = {
  appleHealth: 'Apple Health',
  androidHealth: 'Health Connect',
  googleFit: 'Google Fit',
  fitbit: 'FitBit',
}

export const nativeHealthKitDisplayName = names[nativeHealthKitKey]
export const fitBitDisplayName = names.fitbit
