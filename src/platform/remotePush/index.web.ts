import { onBrowserEvent } from '../browserEvent'
import { switchedOff } from './switchedOff'
import type { RemotePush } from './types'

/** No service reaches a browser. The window's event "push" is a click on one, with its data. */
export const remotePush: RemotePush = {
  ...switchedOff,
  onClick: (listener) =>
    onBrowserEvent('push', (additionalData) => listener({ notification: { additionalData } })),
}
