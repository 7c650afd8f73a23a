import { buildSettings } from '../buildSettings'
import { switchedOff } from './switchedOff'
import type { RemotePush } from './types'

const { ONESIGNAL_APP_ID } = buildSettings

export const remotePush: RemotePush = ONESIGNAL_APP_ID
  ? require('./oneSignal').oneSignal(ONESIGNAL_APP_ID)
  : switchedOff
