import { createAction } from '@reduxjs/toolkit'

import type { BranchOpenParams } from '@/platform/deepLinks/types'
import type { LinkRoute, LinkTarget } from './types'

export const receivedBranchLink = createAction<{ params?: BranchOpenParams; uri: string | null }>(
  'RECEIVED_BRANCH_LINK',
)

/**
 * Where links, reminders and pushes end. The route opens by itself once that is allowed; a feature
 * whose screen needs more, such as a fetch, listens with `onLinkTo`.
 */
export const navigateToBranchLink = createAction<LinkTarget>('NAVIGATE_TO_BRANCH_LINK')
export const noBranchNavigationRequired = createAction('NO_BRANCH_NAVIGATION_REQUIRED')

export const allowBranchNavigation = createAction<{ fallbackRoute: LinkRoute } | undefined>(
  'ALLOW_BRANCH_NAVIGATION',
)
export const denyBranchNavigation = createAction('DENY_BRANCH_NAVIGATION')
export const clearBranchRoutes = createAction('CLEAR_BRANCH_ROUTES')
