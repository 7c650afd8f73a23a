import { trackEvent } from '../analytics/trackEvent'
import { onEvery } from '../effects/listeners'
import { put } from '../effects/steps'
import type { ActionOf, Steps } from '../effects/steps'
import { isServerError } from '../requests/failure'
import { logUserOut } from '../signIn/actions'
import { setIsDown } from './actions'
import { checkHealthRequest } from './requests'
import type { Health } from './requests'

type Checked = ActionOf<typeof checkHealthRequest.succeeded>
type CheckFailed = ActionOf<typeof checkHealthRequest.failed>

export function* checkHealthSuccess({ response }: Checked): Steps {
  yield* put(setIsDown({ isDown: !response.data.ok }))
}

export function* checkHealthFailed({ status, response }: CheckFailed): Steps {
  if (!isServerError(status)) return
  const health = response?.data as Health | undefined
  yield* put(logUserOut())
  yield* put(setIsDown({ isDown: !health?.ok, maintenanceUntil: health?.maintenanceUntil }))
  yield* trackEvent('checkHealthFailed')
}

export function* downTimeSaga(): Steps {
  yield* onEvery(checkHealthRequest.succeeded, checkHealthSuccess)
  yield* onEvery(checkHealthRequest.failed, checkHealthFailed)
}
