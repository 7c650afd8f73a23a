import type { NavigationAction } from '@react-navigation/native'

import { isDevelopment } from '@/core/config/environment'
import { getDownTime } from '@/core/downtime/selectors'
import { getIsUpdateRequired } from '@/core/version/selectors'
import { crashReporting } from '@/platform/crashReporting'
import { store } from './store'

// Screens that stand in place of the whole app take the others away, while answers that lead to
// them may still be on their way.
const isAppReplaced = () =>
  getDownTime(store.getState()).isDown || getIsUpdateRequired(store.getState())

type Target = { name?: string; screen?: string; params?: Target }

/** The names on the way to a screen; its other parameters may hold what the user entered. */
const pathTo = ({ name, screen, params }: Target): string =>
  [name ?? screen, params && pathTo(params)].filter(Boolean).join(' > ')

/** A navigation to a screen that no navigator has: a mistake to find before users do. */
export function reportLostNavigation({ type, payload }: NavigationAction) {
  if (isAppReplaced()) return
  const error = new Error(`No navigator handles ${type} to ${pathTo(payload ?? {})}`)
  if (isDevelopment) throw error
  crashReporting.captureException(error, { level: 'warning' })
}
