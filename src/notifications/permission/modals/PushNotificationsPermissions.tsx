import { useEffect } from 'react'
import { useDispatch } from 'react-redux'

import { useTrackEvent } from '@/core/analytics/useTrackEvent'
import { finishedAskingForPermission, setModalReminderLastSeen } from '@/core/permissions/actions'
import { toInstant } from '@/core/time/instants'
import { BellPicture } from '@/ui/pictures/BellPicture'
import { requestUserPermission } from '../actions'
import { Prompt } from './Prompt'

export function PushNotificationsPermissions() {
  const dispatch = useDispatch()
  const trackEvent = useTrackEvent()

  useEffect(() => {
    dispatch(setModalReminderLastSeen({ lastSeen: toInstant(Date.now()) }))
  }, [dispatch])

  const finish = () => dispatch(finishedAskingForPermission('PUSH_NOTIFICATIONS'))
  const allow = () => {
    dispatch(requestUserPermission())
    finish()
  }
  const skip = () => {
    trackEvent('declinedPushNotificationsModal')
    finish()
  }

  return (
    <Prompt
      title="app.common.pushNotificationsPermission.title"
      paragraphs={['app.common.pushNotificationsPermission.subtitle']}
      Picture={BellPicture}
      confirm={{
        title: 'app.general.allow',
        onPress: allow,
        testID: 'AllowPushNotificationsPermission',
      }}
      skip={{ onPress: skip, testID: 'SkipPushNotificationsPermission' }}
    />
  )
}
