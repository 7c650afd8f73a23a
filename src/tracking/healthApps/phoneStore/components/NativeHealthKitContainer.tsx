import { useEffect, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { setHealthAppPermission } from '@/core/permissions/actions'
import { getNativeHealthKitAccessEnabled } from '@/core/permissions/selectors'
import { IN_BACKGROUND } from '@/core/requests/steering'
import { nativeHealthKitKey } from '@/platform/healthStore/nativeStore'
import { SwitchRow } from '@/ui/settingsPage/SwitchRow'
import { connectHealthStore, disconnectHealthStore } from '../actions'
import { healthStoreTexts } from '../texts'

/** The switch of the phone's own store: on at once, and off again when connecting fails. */
export function NativeHealthKitContainer() {
  const dispatch = useDispatch()
  const isConnected = useSelector(getNativeHealthKitAccessEnabled)
  const [wasConnected] = useState(isConnected)
  const [isConnecting, setIsConnecting] = useState(false)

  // Whoever has seen the switch has decided, and is not prompted any more.
  useEffect(() => {
    const permissionState = wasConnected ? 'GRANTED' : 'DECLINED'
    dispatch(
      setHealthAppPermission({
        application: nativeHealthKitKey,
        permissionState,
        ...IN_BACKGROUND,
      }),
    )
  }, [dispatch, wasConnected])

  function toggle(isOn: boolean) {
    setIsConnecting(isOn)
    const onEnd = () => setIsConnecting(false)
    dispatch(isOn ? connectHealthStore({ onEnd }) : disconnectHealthStore())
  }

  return (
    <SwitchRow
      isOn={isConnected || isConnecting}
      label={healthStoreTexts.title}
      onToggle={toggle}
    />
  )
}
