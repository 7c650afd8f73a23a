import { trackEvent } from '@/core/analytics/trackEvent'
import { onEvery, onLeading } from '@/core/effects/listeners'
import { call, put, select } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { setPushNotificationsPermission } from '@/core/permissions/actions'
import { getPushNotificationsPermissionState } from '@/core/permissions/selectors'
import type { PermissionState } from '@/core/permissions/types'
import { anotherUserSignedIn } from '@/core/signIn/actions'
import { I18n } from '@/i18n/I18n'
import { localNotifications } from '@/platform/localNotifications'
import { askInSystemDialog } from '@/platform/systemDialog'
import { getPushNotificationsSchedule } from '../reminders/actions'
import { getCheckPushPermissions } from '../selectors'
import { followPhonesPermission, requestUserPermission, setCheckPushPermissions } from './actions'

function* store(permissionState: PermissionState): Steps {
  const isNew = permissionState !== (yield* select(getPushNotificationsPermissionState))
  yield* put(setPushNotificationsPermission({ permissionState }))
  // Whoever has just allowed reminders may close the app at once.
  if (isNew) yield* put(getPushNotificationsSchedule())
}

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

/** Takes over what the phone allows. False: it has refused before, and it asks only once. */
function* agreeWithPhone(): Steps<boolean> {
  const status = yield* call(localNotifications.getAuthorizationStatus)
  if (!(yield* select(getCheckPushPermissions)) || status === 'provisional') return true
  if (status === 'authorised') {
    yield* store('GRANTED')
    yield* call(localNotifications.requestCriticalAlerts)
    return true
  }
  // Android says "denied" also before it has asked.
  if ((yield* select(getPushNotificationsPermissionState)) !== 'NOT_SET') return false
  yield* letThePhoneAsk()
  return true
}

function* onRequestUserPermission(): Steps {
  yield* put(setCheckPushPermissions({ checkPushPermissions: true }))
  if (!(yield* agreeWithPhone())) yield* offerThePhonesSettings()
}

function* onFollowPhonesPermission(): Steps {
  if (!(yield* agreeWithPhone())) yield* store('DECLINED')
}

export function* notificationPermissionSaga(): Steps {
  yield* onEvery(requestUserPermission, onRequestUserPermission)
  // The phone's own question makes the app leave the front and come back.
  yield* onLeading(followPhonesPermission, onFollowPhonesPermission)
  yield* onEvery(anotherUserSignedIn, () => put(followPhonesPermission()))
}
