import { useEffect } from 'react'
import type { AppStateStatus } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'

import { getIsAuthenticated } from '@/accounts/user/selectors'
import { getFitBitAccessEnabled } from '@/core/permissions/selectors'
import { IN_BACKGROUND } from '@/core/requests/steering'
import { useLatestCallback } from '@/ui/hooks/useLatestCallback'
import { requestDatesToLogSteps } from '../../log/actions'
import { fetchDataFromFitBitRequest } from '../../log/requests'
import { getDatesToLogSteps } from '../../log/selectors'
import { syncSteps } from './actions'
import { getMayReadSteps } from './selectors'

/** Keeps the backend's record of the daily steps complete, from the phone and from Fitbit. */
export function StepsDataManagerContainer({ appState }: { appState: AppStateStatus }) {
  const dispatch = useDispatch()
  const mayRead = useSelector(getMayReadSteps)
  const times = useSelector(getDatesToLogSteps)
  const isSignedIn = useSelector(getIsAuthenticated)
  const hasFitbit = useSelector(getFitBitAccessEnabled)

  useEffect(() => {
    if (mayRead && appState === 'active') dispatch(requestDatesToLogSteps())
  }, [appState, dispatch, mayRead])

  useEffect(() => {
    if (mayRead && times) dispatch(syncSteps(times))
  }, [dispatch, mayRead, times])

  const pullFromFitbit = useLatestCallback(() => {
    if (isSignedIn && hasFitbit) dispatch(fetchDataFromFitBitRequest(IN_BACKGROUND))
  })
  useEffect(() => {
    pullFromFitbit()
  }, [appState, pullFromFitbit])

  return null
}
