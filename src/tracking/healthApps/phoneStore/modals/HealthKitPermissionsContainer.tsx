import { useEffect, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { globalIsInside, globalNavigateIn } from '@/core/navigation/globalNavigation'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import { finishedAskingForPermission, setHealthAppPermission } from '@/core/permissions/actions'
import { getNativeHealthKitPermissionState } from '@/core/permissions/selectors'
import type { PermissionState } from '@/core/permissions/types'
import { nativeHealthKitKey } from '@/platform/healthStore/nativeStore'
import { ActivityPermissions } from './ActivityPermissions'

const finished = finishedAskingForPermission('HEALTH_KIT')

function openConnectedDevices() {
  const { Track, Settings } = StackNavigatorRoute
  globalNavigateIn(globalIsInside(Track) ? Track : Settings, Route.SettingsConnectedDevices)
}

/** The invitation to share steps. Closing it puts it off once; the second time counts as a no. */
export function HealthKitPermissionsContainer() {
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()
  const [stateWhenShown] = useState(useSelector(getNativeHealthKitPermissionState))
  const isUndecided = stateWhenShown === 'NOT_SET' || stateWhenShown === 'POSTPONED'

  useEffect(() => {
    if (!isUndecided) dispatch(finished)
  }, [dispatch, isUndecided])

  function allow() {
    openConnectedDevices()
    dispatch(finished)
  }

  function turnDown(permissionState: PermissionState) {
    dispatch(setHealthAppPermission({ application: nativeHealthKitKey, permissionState }))
    trackEvent('declinedActivityAccessModal')
    dispatch(finished)
  }

  if (!isUndecided) return null
  return (
    <ActivityPermissions
      onAllow={allow}
      onClose={() => turnDown(stateWhenShown === 'POSTPONED' ? 'DECLINED' : 'POSTPONED')}
      onSkip={() => turnDown('DECLINED')}
    />
  )
}
