import type { PlainRoute } from '../types'

export const ApplicationFlow = {
  ConfigureMedication: 'ConfigureMedication',
  ShortcutAsNeeded: 'ShortcutAsNeeded',
} as const
export type ApplicationFlowName = keyof typeof ApplicationFlow

/** A navigation that waits while the user is asked whether to leave a flow. */
export type PendingRoute = (() => void) | PlainRoute

export type NavigationFlowState = {
  currentFlow: ApplicationFlowName | null
  pendingRoute: PendingRoute | null
}

export type WithNavigationFlow = { navigation: NavigationFlowState }
