import { useDispatch, useSelector } from 'react-redux'

import { useScreenTracking } from '@/core/analytics/useScreenTracking'
import { getPushNotificationsPermissionBoolean } from '@/core/permissions/selectors'
import { togglePushNotifications } from '../actions'
import { NotificationsSettings } from './NotificationsSettings'
import { useEmailConsent } from './useEmailConsent'

export function NotificationsSettingsContainer() {
  useScreenTracking('Notifications')
  const isPushOn = useSelector(getPushNotificationsPermissionBoolean)
  const weeklySummary = useEmailConsent('weeklyEmailConsent')
  const marketing = useEmailConsent('marketingConsent')
  const dispatch = useDispatch()

  const push = { isOn: isPushOn, onToggle: () => dispatch(togglePushNotifications()) }
  return <NotificationsSettings marketing={marketing} push={push} weeklySummary={weeklySummary} />
}
