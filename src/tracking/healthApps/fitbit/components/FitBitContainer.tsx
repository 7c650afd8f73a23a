import { useEffect, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { setHealthAppPermission } from '@/core/permissions/actions'
import { fitBitKey } from '@/core/permissions/healthApps'
import { getFitBitAccessEnabled, getIsFitBitBeingAuthenticated } from '@/core/permissions/selectors'
import { IN_BACKGROUND } from '@/core/requests/steering'
import { SwitchRow } from '@/ui/settingsPage/SwitchRow'
import { authorizeFitBit } from '../actions'

const DECLINED = { application: fitBitKey, permissionState: 'DECLINED' } as const

/** Fitbit's switch, which stays off until the backend has accepted the user's consent. */
export function FitBitContainer() {
  const dispatch = useDispatch()
  const isConnected = useSelector(getFitBitAccessEnabled)
  const [wasConnected] = useState(isConnected)

  useEffect(() => {
    if (!wasConnected) dispatch(setHealthAppPermission({ ...DECLINED, ...IN_BACKGROUND }))
  }, [dispatch, wasConnected])

  return (
    <SwitchRow
      isBusy={useSelector(getIsFitBitBeingAuthenticated)}
      isOn={isConnected}
      label="app.settings.connectedDevicesAndApps.fitbit"
      onToggle={(isOn) => dispatch(isOn ? authorizeFitBit() : setHealthAppPermission(DECLINED))}
    />
  )
}
