import { trackEvent } from '@/core/analytics/trackEvent'
import { put } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import { navigateToBranchLink } from '@/notifications/links/actions'
import { getRouteNameFromLinkParam } from '@/notifications/links/linkRoutes'
import { onLinkTo } from '@/notifications/links/targetEffects'
import type { LinkTarget } from '@/notifications/links/types'
import { selectToday } from './dayEffects'

/** A reminder to log names its screen in place of an item. */
function* onTrackLink({ itemId }: LinkTarget): Steps {
  yield* selectToday()
  if (!itemId) return
  yield* trackEvent('OpenSymptomReminderNotification')
  const route = getRouteNameFromLinkParam(itemId)
  if (route) yield* put(navigateToBranchLink({ route }))
}

export function* logLinkSaga(): Steps {
  yield* onLinkTo(StackNavigatorRoute.Track, onTrackLink)
  yield* onLinkTo(Route.SelectSymptom, selectToday)
}
