import { useEffect, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import {
  finishedAskingForPermission,
  setBatteryOptimisationState,
} from '@/core/permissions/actions'
import { getBatteryOptimisationPermissionState } from '@/core/permissions/selectors'
import type { PermissionState } from '@/core/permissions/types'
import { crashReporting } from '@/platform/crashReporting'
import { localNotifications } from '@/platform/localNotifications'
import { BatteryManagement } from './BatteryManagement'

const finished = finishedAskingForPermission('BATTERY_OPTIMISATION')

/** Shows only where the phone may hold reminders back, and not after a "Not now". */
export function BatteryManagementContainer() {
  const [isOptimised, setIsOptimised] = useState<boolean>()
  const wasDeclined = useSelector(getBatteryOptimisationPermissionState) === 'DECLINED'
  const isNeeded = isOptimised && !wasDeclined
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()

  useEffect(() => {
    localNotifications.isBatteryOptimised().then(setIsOptimised, () => setIsOptimised(false))
  }, [])
  useEffect(() => {
    if (isNeeded === false) dispatch(finished)
  }, [dispatch, isNeeded])

  const answer = (permissionState: PermissionState, eventName: string) => {
    dispatch(setBatteryOptimisationState({ permissionState }))
    trackEvent(eventName)
    dispatch(finished)
  }
  const goToSettings = () => {
    answer('GRANTED', 'openedBatteryOptimisationSettings')
    localNotifications.openBatterySettings().catch(crashReporting.captureException)
  }
  const skip = () => answer('DECLINED', 'declinedBatteryOptimisationSettings')

  return isNeeded && <BatteryManagement onGoToSettings={goToSettings} onSkip={skip} />
}
