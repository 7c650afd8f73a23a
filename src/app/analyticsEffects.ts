import { getHasNoActiveTreatments, getIsNewUser } from '@/accounts/user/selectors'
import { trackMixpanelDuration, trackMixpanelEvent } from '@/core/analytics/actions'
import { getApiHost } from '@/core/config/apiHost'
import { onEvery } from '@/core/effects/listeners'
import { select } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { buildSettings } from '@/platform/buildSettings'
import { MixpanelTracker } from '@/platform/eventAnalytics'

function* onTrackEvent({ payload }: ActionOf<typeof trackMixpanelEvent>): Steps {
  if (buildSettings.IS_E2E_ENV) return
  MixpanelTracker.trackWithProperties(payload.eventName, {
    ...payload.properties,
    Environment: getApiHost(),
    'Is new user': yield* select(getIsNewUser),
    'No Active Treatments': yield* select(getHasNoActiveTreatments),
  })
}

function* onTrackDuration({ payload }: ActionOf<typeof trackMixpanelDuration>): Steps {
  MixpanelTracker.timeEvent(payload.eventName)
}

export function* mixpanelSaga(): Steps {
  yield* onEvery(trackMixpanelEvent, onTrackEvent)
  yield* onEvery(trackMixpanelDuration, onTrackDuration)
}
