import type { NavigationAction } from '@react-navigation/native'

import { isDevelopment } from '../core/config/environment'
import { crashReporting } from '../platform/crashReporting'

type Target = { name?: string; screen?: string; params?: Target }

/** The names on the way to a screen; its other parameters may hold what the user entered. */
const pathTo = ({ name, screen, params }: Target): string =>
  [name ?? screen, params && pathTo(params)].filter(Boolean).join(' > ')

/** A navigation to a screen that no navigator has: a mistake to find before users do. */
export function reportLostNavigation({ type, payload }: NavigationAction) {
  const error = new Error(`No navigator handles ${type} to ${pathTo(payload ?? {})}`)
  if (isDevelopment) throw error
  crashReporting.captureException(error, { level: 'warning' })
}
