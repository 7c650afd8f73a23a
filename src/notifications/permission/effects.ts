import { trackEvent } from '@/core/analytics/trackEvent'
import { onEvery } from '@/core/effects/listeners'
import { call, put, select } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { setPushNotificationsPermission } from '@/core/permissions/actions'
import { getPushNotificationsPermissionState } from '@/core/permissions/selectors'
import type { PermissionState } from '@/core/permissions/types'
import { I18n } from '@/i18n/I18n'
import { localNotifications } from '@/platform/localNotifications'
import { askInSystemDialog } from '@/platform/systemDialog'
import { requestUserPermission } from './actions'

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

function* onRequestUserPermission({ payload }: ReturnType<typeof requestUserPermission>): Steps {
  const status = yield* call(localNotifications.getAuthorizationStatus)
  if (status === 'authorised') return yield* store('GRANTED')
  if (status === 'provisional') return

  const stored = yield* select(getPushNotificationsPermissionState)
  if (stored === 'NOT_SET') return yield* letThePhoneAsk()
  const wasAsked = stored === 'GRANTED' || stored === 'DECLINED'
  if (wasAsked && payload.isToggled) yield* offerThePhonesSettings()
}

export function* notificationPermissionSaga(): Steps {
  yield* onEvery(requestUserPermission, onRequestUserPermission)
}
