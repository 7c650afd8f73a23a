import { getIsAuthenticated } from '@/accounts/user/selectors'
import type { WithUser } from '@/accounts/user/types'
import { getNativeHealthKitAccessEnabled } from '@/core/permissions/selectors'
import type { WithPermissions } from '@/core/permissions/types'

export const getMayReadSteps = (state: WithUser & WithPermissions) =>
  getIsAuthenticated(state) && getNativeHealthKitAccessEnabled(state)
