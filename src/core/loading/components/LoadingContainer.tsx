import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'

import { crashReporting } from '@/platform/crashReporting'
import { createErrorAction, createInfoAction } from '../../errors/actions'
import { REQUEST_TIME_OUT_MESSAGE } from '../../errors/messages'
import { clearActiveRequests } from '../actions'
import { getActiveRequests, getIsUserAuthenticating } from '../selectors'
import { Loading } from './Loading'

const LONG_REQUEST_PROCESSING_TIME = 6_000
const MAX_AWAIT_TIME = 65_000

function reportEndlessWait(activeRequests: string[]) {
  crashReporting.captureException(new Error('Spinner was active for too long'), {
    level: 'warning',
    tags: { handledByDev: 'true', activeRequests: JSON.stringify(activeRequests) },
  })
}

/**
 * The spinner over the whole app. It asks for patience after a while, and in the end gives back the
 * screen, with all that was entered there.
 */
export function LoadingContainer({ appState }: { appState: string }) {
  const activeRequests = useSelector(getActiveRequests)
  const isUserAuthenticating = useSelector(getIsUserAuthenticating)
  const dispatch = useDispatch()

  useEffect(() => {
    // Requests that wait for the user's password may take as long as the user does.
    if (!activeRequests.length || isUserAuthenticating || appState !== 'active') return
    const patience = setTimeout(
      () => dispatch(createInfoAction('app.general.longWait')),
      LONG_REQUEST_PROCESSING_TIME,
    )
    const watchdog = setTimeout(() => {
      reportEndlessWait(activeRequests)
      dispatch(clearActiveRequests())
      dispatch(createErrorAction(REQUEST_TIME_OUT_MESSAGE))
    }, MAX_AWAIT_TIME)
    return () => {
      clearTimeout(patience)
      clearTimeout(watchdog)
    }
  }, [activeRequests, appState, dispatch, isUserAuthenticating])

  return <Loading isLoading={activeRequests.length > 0} />
}
