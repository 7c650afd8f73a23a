import { delay } from 'redux-saga/effects'

import { put, select, takeFirst } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { getPushNotificationsPermissionBoolean } from '@/core/permissions/selectors'
import type { WithPermissions } from '@/core/permissions/types'
import { getHasFailed } from '@/core/requests/failedRequests'
import type { WithFailedRequests } from '@/core/requests/failedRequests'
import { endOfLatestRun } from '@/core/requests/runs'
import { IN_BACKGROUND } from '@/core/requests/steering'
import { MINUTE, SECOND } from '@/core/time/durations'
import { getPushNotificationsScheduleRequest } from './requests'

const FIRST_PAUSE = 10 * SECOND
const LONGEST_PAUSE = 5 * MINUTE

// After a sign-out nothing counts as failed.
const areMissing = (state: WithFailedRequests & WithPermissions) =>
  getHasFailed(getPushNotificationsScheduleRequest)(state) &&
  getPushNotificationsPermissionBoolean(state)

/** Without them nobody would be reminded of a new medicine, and nothing would say so. */
export function* retryUntilFetched(): Steps {
  let pause = FIRST_PAUSE
  while (yield* select(areMissing)) {
    yield delay(pause)
    pause = Math.min(2 * pause, LONGEST_PAUSE)
    // A return to the app may have brought them.
    if (!(yield* select(areMissing))) return
    yield* put(getPushNotificationsScheduleRequest(IN_BACKGROUND))
    yield* takeFirst(endOfLatestRun(getPushNotificationsScheduleRequest))
  }
}
