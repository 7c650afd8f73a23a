import type { WithNavigationFlow } from './types'

export const getCurrentFlow = ({ navigation }: WithNavigationFlow) => navigation.currentFlow
export const getPendingRoute = ({ navigation }: WithNavigationFlow) => navigation.pendingRoute
