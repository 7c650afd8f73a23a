import { createAction } from '@reduxjs/toolkit'

import type { PushClick } from '@/platform/remotePush/types'

export const receivedRemotePushNotification = createAction<PushClick>(
  'RECEIVED_REMOTE_PUSH_NOTIFICATION',
)
export const setPushDeviceToken = createAction<string>('SET_PUSH_DEVICE_TOKEN')
