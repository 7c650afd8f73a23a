import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { setReadyToShowBiometricsModal } from '@/accounts/biometrics/actions'
import { getIsAuthenticated } from '@/accounts/user/selectors'
import { setCurrentModal } from '@/core/modals/actions'
import { resetShouldAskForPermissions } from '@/core/permissions/actions'
import { permissionsModalsScheme } from '@/core/permissions/permissionsModalsScheme'
import {
  getShouldAskForPermissions,
  getTopLevelPermissionToAskFor,
} from '@/core/permissions/selectors'

/** Brings the prompts for permissions on screen one by one; the biometric offer may follow them. */
export function PermissionsManagerContainer() {
  const shouldAsk = useSelector(getShouldAskForPermissions)
  const next = useSelector(getTopLevelPermissionToAskFor)
  const isAuthenticated = useSelector(getIsAuthenticated)
  const dispatch = useDispatch()

  useEffect(() => {
    if (!shouldAsk) return
    if (next && isAuthenticated) {
      const modal = permissionsModalsScheme[next]
      if (modal) dispatch(setCurrentModal(modal))
    } else {
      dispatch(setReadyToShowBiometricsModal(true))
      dispatch(resetShouldAskForPermissions())
    }
  }, [dispatch, isAuthenticated, next, shouldAsk])

  return null
}
