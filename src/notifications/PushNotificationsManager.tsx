import type { AppStateStatus } from 'react-native'

import { useLocalPushNotifications } from './reminders/useLocalPushNotifications'
import { useOneSignal } from './remote/useOneSignal'

/** Sets up reminders and pushes. It stands behind the gates, as both lead to requests. */
export function PushNotificationsManager({ appState }: { appState: AppStateStatus }) {
  useLocalPushNotifications(appState)
  useOneSignal()
  return null
}
