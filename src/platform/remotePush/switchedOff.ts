import type { RemotePush } from './types'

const nothing = () => {}

export const switchedOff: RemotePush = {
  start: nothing,
  optIn: nothing,
  optOut: nothing,
  login: nothing,
  logout: nothing,
  addEmail: nothing,
  removeEmail: nothing,
  onClick: () => nothing,
}
