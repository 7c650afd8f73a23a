import { delay, race, take } from 'redux-saga/effects'

import { logUserOut } from '@/accounts/authentication/actions'
import { getIsAuthenticated } from '@/accounts/user/selectors'
import { trackEvent } from '@/core/analytics/trackEvent'
import { onEvery } from '@/core/effects/listeners'
import { put, select, takeFirst } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { isEndOf } from '@/core/requests/runs'
import { getScheduleEventsRequest } from '@/schedule/events/requests'
import { allowBranchNavigation, navigateToBranchLink } from '../links/actions'
import { BRANCH_PREFIX, substituteDeeplinkPrefix } from '../links/linkForms'
import { getRouteNameFromLinkParam } from '../links/linkRoutes'
import { getIsBranchAllowedToNavigate } from '../links/selectors'
import { reminderPressed } from './actions'
import { openLogModal } from './logModalEffects'

const LONGEST_WAIT_FOR_SCHEDULE = 3000

const textOf = (value: unknown) => String(value ?? '')

function* waitUntilStarted(): Steps {
  if (yield* select(getIsBranchAllowedToNavigate)) return
  yield* takeFirst(allowBranchNavigation, logUserOut)
  // The stored schedule may be days old, and lack the doses that are due with the pressed one.
  yield race([take(isEndOf([getScheduleEventsRequest])), delay(LONGEST_WAIT_FOR_SCHEDULE)])
}

function* onReminderPressed({ payload: { data } }: ActionOf<typeof reminderPressed>): Steps {
  yield* trackEvent('$app_open_by_notification')
  if (!data?.deepLink || !(yield* select(getIsAuthenticated))) return
  yield* waitUntilStarted()
  if (!(yield* select(getIsAuthenticated))) return

  const deepLink = substituteDeeplinkPrefix(textOf(data.deepLink))
  const item = { eventType: textOf(data.eventType), itemId: textOf(data.itemId) }
  const route = getRouteNameFromLinkParam(deepLink.replace(BRANCH_PREFIX, ''))
  yield* put(navigateToBranchLink({ route, ...item }))
  if (deepLink.includes('://mycare')) yield* openLogModal(item)
}

export function* reminderPressSaga(): Steps {
  yield* onEvery(reminderPressed, onReminderPressed)
}
