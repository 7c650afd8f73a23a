import type { PlainRoute } from '../types'

export type ApplicationFlow = 'ConfigureMedication' | 'ShortcutAsNeeded'

/** A navigation that waits while the user is asked whether to leave a flow. */
export type PendingRoute = (() => void) | PlainRoute

export type NavigationFlowState = {
  currentFlow: ApplicationFlow | null
  pendingRoute: PendingRoute | null
}

export type WithNavigationFlow = { navigation: NavigationFlowState }
