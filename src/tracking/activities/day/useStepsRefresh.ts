import { useEffect, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { setModal } from '@/core/modals/actions'
import { setHealthAppPermission } from '@/core/permissions/actions'
import {
  getNativeHealthKitPermissionState,
  getShouldShowHealthAppsPermissionsModal,
} from '@/core/permissions/selectors'
import { IN_BACKGROUND } from '@/core/requests/steering'
import { startOfLogDay } from '@/core/time/logTime'
import { nativeHealthKitKey } from '@/platform/healthStore/nativeStore'
import { useLatestCallback } from '@/ui/hooks/useLatestCallback'
import { resetStepsToLogError, setDatesToLogSteps } from '../../log/actions'
import { getShownLogDate } from '../../log/selectors'

/** Offers the phone's health store, and has the day read from it as soon as it is connected. */
export function useStepsRefresh() {
  const dispatch = useDispatch()
  const day = useSelector(getShownLogDate)
  const permissionState = useSelector(getNativeHealthKitPermissionState)
  const [wasUndecided] = useState(useSelector(getShouldShowHealthAppsPermissionsModal))

  useEffect(() => {
    if (wasUndecided) dispatch(setModal('HEALTH_KIT_PERMISSION_MODAL'))
  }, [dispatch, wasUndecided])

  const readDay = useLatestCallback(() => dispatch(setDatesToLogSteps([startOfLogDay(day)])))
  useEffect(() => {
    dispatch(resetStepsToLogError())
    if (permissionState === 'GRANTED') readDay()
    // Storing it again tells the account of it again.
    dispatch(
      setHealthAppPermission({
        application: nativeHealthKitKey,
        permissionState,
        ...IN_BACKGROUND,
      }),
    )
  }, [dispatch, permissionState, readDay])
}
