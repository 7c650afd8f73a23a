import { setKelbrinModalVisible } from '@/accounts/user/actions'
import { trackEvent } from '@/core/analytics/trackEvent'
import { onEvery } from '@/core/effects/listeners'
import { call, put } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { setModal } from '@/core/modals/actions'
import { deepLinks } from '@/platform/deepLinks'
import { openLink } from '@/platform/links'
import { setCurrentQuestionnaireEventId } from '@/questionnaires/actions'
import { defaultQuestionnaireEventId } from '@/questionnaires/standard/registry'
import { reloadTodaySchedule } from '@/schedule/events/actions'
import { navigateToBranchLink } from '../links/actions'
import { receivedRemotePushNotification } from './actions'
import { targetsOfPush } from './pushTargets'

type Targets = ReturnType<typeof targetsOfPush>
type PushClicked = ActionOf<typeof receivedRemotePushNotification>

function* prepareQuestionnaire(): Steps {
  yield* put(reloadTodaySchedule())
  yield* put(setCurrentQuestionnaireEventId(defaultQuestionnaireEventId))
}

function* processDeepLinksToQuestionnaires({ modal, screen }: Targets): Steps {
  if (modal) {
    yield* prepareQuestionnaire()
    yield* put(setModal(modal))
    yield* trackEvent('openedQuestionnaireModal')
  }
  if (screen) {
    yield* prepareQuestionnaire()
    yield* put(navigateToBranchLink({ route: screen }))
  }
}

function* onReceivedRemotePushNotification({ payload }: PushClicked): Steps {
  const targets = targetsOfPush(payload.notification?.additionalData)
  yield* trackEvent('$app_open')
  yield* processDeepLinksToQuestionnaires(targets)
  if (targets.asksForConsent) {
    yield* put(setKelbrinModalVisible(true))
    yield* trackEvent('openedKelbrinConsentModal')
  }
  if (targets.deepLink) deepLinks.openInApp(targets.deepLink)
  else if (targets.webLink) yield* call(openLink, targets.webLink)
}

export function* remotePushSaga(): Steps {
  yield* onEvery(receivedRemotePushNotification, onReceivedRemotePushNotification)
}
