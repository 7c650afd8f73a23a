import type { NavigationAction } from '@react-navigation/native'

import { isDevelopment } from '../core/config/environment'
import { crashReporting } from '../platform/crashReporting'

/** A navigation to a screen that no navigator has: a mistake to find before users do. */
export function reportLostNavigation({ type, payload }: NavigationAction) {
  const error = new Error(`No navigator handles ${type} ${JSON.stringify(payload)}`)
  if (isDevelopment) throw error
  crashReporting.captureException(error, { level: 'warning' })
}
