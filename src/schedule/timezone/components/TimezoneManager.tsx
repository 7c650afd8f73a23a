import { useEffect } from 'react'
import type { PropsWithChildren } from 'react'
import type { AppStateStatus } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'

import { getIsAuthenticated } from '@/accounts/user/selectors'
import { checkTimezone } from '../actions'
import { getCurrentTimezone } from '../selectors'

/** Has the home zone compared with the phone's whenever the two may have come apart. */
export function TimezoneManager({
  appState,
  children,
}: PropsWithChildren<{ appState: AppStateStatus }>) {
  const dispatch = useDispatch()
  const currentTimezone = useSelector(getCurrentTimezone)
  const isAuthenticated = useSelector(getIsAuthenticated)

  useEffect(() => {
    if (appState === 'active') dispatch(checkTimezone())
  }, [appState, currentTimezone, dispatch, isAuthenticated])

  return children
}
