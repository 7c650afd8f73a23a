import { delay, race } from 'redux-saga/effects'

import { getIsAuthenticated } from '@/accounts/user/selectors'
import { trackEvent } from '@/core/analytics/trackEvent'
import { onEvery } from '@/core/effects/listeners'
import { put, select, takeFirst } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { IN_BACKGROUND } from '@/core/requests/steering'
import { logUserOut } from '@/core/signIn/actions'
import {
  fetchSchedule,
  setLogAppointment,
  setLogMedication,
  setLogMedicationGroup,
} from '@/schedule/events/actions'
import { keyOf } from '@/schedule/events/kinds'
import { awaitSchedule } from '@/schedule/events/refreshEffects'
import { getScheduleEvents } from '@/schedule/events/selectors'
import { daysAround } from '@/schedule/events/windows'
import { allowBranchNavigation, navigateToBranchLink } from '../links/actions'
import { BRANCH_PREFIX, substituteDeeplinkPrefix } from '../links/linkForms'
import { getRouteNameFromLinkParam } from '../links/linkRoutes'
import { getIsBranchAllowedToNavigate } from '../links/selectors'
import { reminderPressed } from './actions'
import { openLogModal } from './logModalEffects'
import type { RemindedItem } from './logModalEffects'

// Most answers come sooner, also after an absence, when the sign-in is renewed first. Later the modal
// opens all the same, and says that it is being checked.
const PATIENCE = 2000

const textOf = (value: unknown) => String(value ?? '')

/** What the user opens meanwhile must not turn into the dose of the reminder under the finger. */
const anotherOpened = [reminderPressed, setLogMedication, setLogMedicationGroup, setLogAppointment]

/**
 * A dose may have been logged on another phone, halved or removed since the last fetch, and the
 * stored schedule may be days old.
 */
function* refreshSchedule({ eventType, itemId }: RemindedItem): Steps {
  const fetching = awaitSchedule(fetchSchedule({ ...daysAround(Date.now()), ...IN_BACKGROUND }))
  const known = yield* select(getScheduleEvents)
  const isKnown = known.some((item) => keyOf(item) === `${eventType}-${itemId}`)
  yield isKnown ? race([fetching, delay(PATIENCE)]) : fetching
}

/** Waits until the app has started, and tells whether its user is signed in then. */
function* hasStarted(): Steps<boolean> {
  if (!(yield* select(getIsAuthenticated))) return false
  if (yield* select(getIsBranchAllowedToNavigate)) return true
  return allowBranchNavigation.match(yield* takeFirst(allowBranchNavigation, logUserOut))
}

function* onReminderPressed({ payload: { data } }: ActionOf<typeof reminderPressed>): Steps {
  yield* trackEvent('$app_open_by_notification')
  if (!data?.deepLink || !(yield* hasStarted())) return

  const deepLink = substituteDeeplinkPrefix(textOf(data.deepLink))
  const item = { eventType: textOf(data.eventType), itemId: textOf(data.itemId) }
  const route = getRouteNameFromLinkParam(deepLink.replace(BRANCH_PREFIX, ''))
  yield* put(navigateToBranchLink({ route, ...item }))
  if (!deepLink.includes('://mycare')) return
  const { isOvertaken } = yield race({
    news: refreshSchedule(item),
    isOvertaken: takeFirst(...anotherOpened),
  })
  if (isOvertaken) return
  if (yield* select(getIsAuthenticated)) yield* openLogModal(item)
}

export function* reminderPressSaga(): Steps {
  yield* onEvery(reminderPressed, onReminderPressed)
}
