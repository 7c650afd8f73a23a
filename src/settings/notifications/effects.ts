import { getCurrentSignIn } from '@/accounts/authentication/selectors'
import { patchUserDataRequest } from '@/accounts/user/requests'
import { trackEvent } from '@/core/analytics/trackEvent'
import { onEachInTurn, onEvery } from '@/core/effects/listeners'
import { put, select } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { setPushNotificationsPermission } from '@/core/permissions/actions'
import { getPushNotificationsPermissionBoolean } from '@/core/permissions/selectors'
import { sendAndWait } from '@/core/requests/sendAndWait'
import { requestUserPermission, setCheckPushPermissions } from '@/notifications/permission/actions'
import { cancelAllReminders } from '@/notifications/reminders/planningEffects'
import { changeEmailConsent, togglePushNotifications } from './actions'

function* turnPushOff(): Steps {
  yield* put(setCheckPushPermissions({ checkPushPermissions: false }))
  yield* cancelAllReminders()
  yield* put(setPushNotificationsPermission({ permissionState: 'DECLINED' }))
  yield* trackEvent('disabledPushNotifications')
}

function* onTogglePush(): Steps {
  const isOn = yield* select(getPushNotificationsPermissionBoolean)
  yield* isOn ? turnPushOff() : put(requestUserPermission())
}

function* onChangeEmailConsent({ payload }: ActionOf<typeof changeEmailConsent>): Steps {
  const { signIn, consent, isGiven, onEnd } = payload
  if (signIn === (yield* select(getCurrentSignIn))) {
    yield* sendAndWait(patchUserDataRequest({ [consent]: isGiven }))
  }
  onEnd()
}

export function* notificationSettingsSaga(): Steps {
  yield* onEvery(togglePushNotifications, onTogglePush)
  // Sent side by side, a slow "on" could reach the account after the "off" that followed it.
  yield* onEachInTurn(changeEmailConsent, onChangeEmailConsent)
}
