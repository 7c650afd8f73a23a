import { useEffect, useEffectEvent } from 'react'
import type { AppStateStatus } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'

import { getUserRole } from '@/accounts/user/selectors'
import { crashReporting } from '@/platform/crashReporting'
import { deepLinks } from '@/platform/deepLinks'
import { device } from '@/platform/device'
import { receivedBranchLink } from './actions'

function useSessionEvent(appState: AppStateStatus) {
  const role = useSelector(getUserRole)
  const logSession = useEffectEvent(() => {
    if (role !== 'PATIENT') return
    deepLinks
      .logSessionEvent(`Session start patient ${device.os}`)
      .catch((error) => crashReporting.captureException(error))
  })
  useEffect(() => {
    if (appState === 'active') logSession()
  }, [appState])
}

function useOpenedLinks() {
  const dispatch = useDispatch()
  useEffect(() => {
    let pendingUri: string | null = null
    return deepLinks.subscribe({
      onOpenStart(uri) {
        pendingUri ??= uri || null
      },
      onOpenComplete({ error, params }) {
        const uri = pendingUri
        pendingUri = null
        if (error) crashReporting.captureException(new Error(error), { level: 'warning' })
        else dispatch(receivedBranchLink({ params, uri }))
      },
    })
  }, [dispatch])
}

/** Hears of the links that open the app. It stands after the navigator, which they lead into. */
export function BranchContainer({ appState }: { appState: AppStateStatus }) {
  useSessionEvent(appState)
  useOpenedLinks()
  return null
}
