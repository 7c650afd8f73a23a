import { useEffect, useState } from 'react'
import { useDispatch } from 'react-redux'

import { useAppState } from '@/core/activity/useAppState'
import { closeModal } from '@/core/modals/actions'
import { crashReporting } from '@/platform/crashReporting'
import { localNotifications } from '@/platform/localNotifications'
import { Prompt } from './Prompt'

const openSettings = () =>
  localNotifications.openAlarmSettings().catch(crashReporting.captureException)

/** Without exact alarms no reminder can be planned, so it stays until they are allowed. */
export function AndroidExactAlarmModal() {
  const [isAlarmEnabled, setIsAlarmEnabled] = useState(false)
  const appState = useAppState()
  const dispatch = useDispatch()

  useEffect(() => {
    if (appState !== 'active' || isAlarmEnabled) return
    localNotifications.canSetExactAlarms().then(setIsAlarmEnabled, () => {})
  }, [appState, isAlarmEnabled])

  const dismiss = () => dispatch(closeModal('ANDROID_EXACT_ALARM_MODAL'))

  return isAlarmEnabled ? (
    <Prompt
      title="app.androidExactAlarmModal.title"
      paragraphs={['app.androidExactAlarmModal.alarmEnabled']}
      confirm={{ title: 'app.androidExactAlarmModal.dismiss', onPress: dismiss }}
    />
  ) : (
    <Prompt
      title="app.androidExactAlarmModal.title"
      paragraphs={['app.androidExactAlarmModal.body1', 'app.androidExactAlarmModal.body2']}
      confirm={{ title: 'app.androidExactAlarmModal.alarmSettingsButton', onPress: openSettings }}
    />
  )
}
