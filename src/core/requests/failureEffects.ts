import { crashReporting } from '@/platform/crashReporting'
import { trackEvent } from '../analytics/trackEvent'
import { setIsDown } from '../downtime/actions'
import { put } from '../effects/steps'
import type { Steps } from '../effects/steps'
import { logUserOut } from '../signIn/actions'
import { rulesOf } from './defineRequest'
import { isServerError } from './failure'
import type { FailedAction, RequestAction } from './types'

function* showDowntime(request: RequestAction, { response }: FailedAction): Steps {
  // The sign-out's own 503 must not start another sign-out: it would send the request again.
  if (!rulesOf(request).isSignOut) yield* put(logUserOut())
  yield* put(
    setIsDown({ isDown: true, maintenanceUntil: response?.data?.maintenanceUntil ?? false }),
  )
  // The query may hold what the user was looking for.
  yield* trackEvent('apiReturned_ERROR_503', { api: response?.url?.split('?')[0] })
}

export function* reportServerError(request: RequestAction, failure: FailedAction): Steps {
  const status = Number(failure.status)
  if (status === 503) yield* showDowntime(request, failure)
  if (isServerError(status)) {
    crashReporting.captureMessage('Application caught a 500+ error', {
      level: 'error',
      tags: { errorCode: String(status), actionType: request.type },
    })
  }
}
