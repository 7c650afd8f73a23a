import { trackEvent } from '@/core/analytics/trackEvent'
import { onEvery } from '@/core/effects/listeners'
import { call, put, select } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { setPushNotificationsPermission } from '@/core/permissions/actions'
import { getPushNotificationsPermissionState } from '@/core/permissions/selectors'
import type { PermissionState } from '@/core/permissions/types'
import { I18n } from '@/i18n/I18n'
import { localNotifications } from '@/platform/localNotifications'
import { askInSystemDialog } from '@/platform/systemDialog'
import { getCheckPushPermissions } from '../selectors'
import {
  requestUserPermission,
  setCheckPushPermissions,
  syncDisabledNotificationPermission,
} from './actions'

const store = (permissionState: PermissionState) =>
  put(setPushNotificationsPermission({ permissionState }))

function* letThePhoneAsk(): Steps {
  const isAllowed = (yield* call(localNotifications.requestPermission)) === 'authorised'
  yield* trackEvent(
    isAllowed ? 'AllowPushNotificationViaNativeModal' : 'DeclinePushNotificationViaNativeModal',
  )
  yield* store(isAllowed ? 'GRANTED' : 'DECLINED')
}

/** The phone asks only once; after that only its settings can allow notifications. */
function* offerThePhonesSettings(): Steps {
  const texts = 'app.settings.notifications.permissionRequired'
  yield* trackEvent('OpenCustomNotificationModalToDeviceNotificationSettings')
  const isWanted = yield* call(askInSystemDialog, {
    title: I18n.t(`${texts}.title`),
    message: I18n.t(`${texts}.description`),
    confirm: I18n.t(`${texts}.toSettings`),
    cancel: I18n.t('app.general.cancel'),
  })
  if (!isWanted) return
  yield* trackEvent('OpenDeviceNotificationSettingsViaCustomModal')
  yield* call(localNotifications.openSettings)
}

function* onRequestUserPermission({ payload }: ActionOf<typeof requestUserPermission>): Steps {
  if (payload.isToggled) yield* put(setCheckPushPermissions({ checkPushPermissions: true }))
  if (!(yield* select(getCheckPushPermissions))) return
  // Read first: Android says "denied" before it has asked, which an activation notes as declined.
  const stored = yield* select(getPushNotificationsPermissionState)
  const status = yield* call(localNotifications.getAuthorizationStatus)
  if (status === 'authorised') return yield* store('GRANTED')
  if (status === 'provisional') return
  if (stored === 'NOT_SET') return yield* letThePhoneAsk()
  const wasAsked = stored === 'GRANTED' || stored === 'DECLINED'
  if (wasAsked && payload.isToggled) yield* offerThePhonesSettings()
}

function* onSyncDisabledPermission(): Steps {
  if ((yield* call(localNotifications.getAuthorizationStatus)) === 'denied')
    yield* store('DECLINED')
}

export function* notificationPermissionSaga(): Steps {
  yield* onEvery(requestUserPermission, onRequestUserPermission)
  yield* onEvery(syncDisabledNotificationPermission, onSyncDisabledPermission)
}
