import type { Steps } from '@/core/effects/steps'
import { notificationPermissionSaga } from './permission/effects'
import { permissionPromptsSaga } from './permission/promptEffects'
import { remindersSaga } from './reminders/effects'
import { reminderPressSaga } from './reminders/pressEffects'
import { remotePushSaga } from './remote/effects'

export function* pushNotificationsSaga(): Steps {
  yield* notificationPermissionSaga()
  yield* permissionPromptsSaga()
  yield* remindersSaga()
  yield* reminderPressSaga()
  yield* remotePushSaga()
}
