import { buildSettings } from '@/platform/buildSettings'
import { device } from '@/platform/device'

const userAgent = () =>
  `Dorrowbank/${device.appVersion} ${buildSettings.ENV_NAME} (${device.model}; ${device.systemVersion})`

// The backend tells a missing token by the text "null".
export const requestHeaders = (token: string | null): Record<string, string> => ({
  Authorization: `Bearer ${token}`,
  'User-Agent': userAgent(),
  ...(buildSettings.IS_E2E_ENV && { 'dorrowbank-e2e': 'true' }),
})
