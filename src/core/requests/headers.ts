import { buildSettings } from '@/platform/buildSettings'
import { device } from '@/platform/device'

const userAgent = () =>
  `Dorrowbank/${device.appVersion} ${buildSettings.ENV_NAME} (${device.model}; ${device.systemVersion})`

// The backend tells a missing token by the text "null".
export const requestHeaders = (token: string | null): Record<string, string> => ({
  Authorization: `Bearer ${token}`,
  'User-Agent': userAgent(),
  // Android would keep the answers on disk, in clear, and give them to the phone's next user.
  'Cache-Control': 'no-cache, no-store',
  ...(buildSettings.IS_E2E_ENV && { 'dorrowbank-e2e': 'true' }),
})
