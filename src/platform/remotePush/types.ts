/** The additional data are whatever the sender attached. */
export type PushClick = { notification?: { additionalData?: unknown } }

/** The service through which the care team reaches a phone. */
export type RemotePush = {
  /** Before all else. */
  start: () => void
  optIn: () => void
  optOut: () => void
  login: (userId: string) => void
  logout: () => void
  addEmail: (email: string) => void
  removeEmail: (email: string) => void
  /** Tells of clicks, also of the one that opened the app. Gives back the way to stop. */
  onClick: (listener: (click: PushClick) => void) => () => void
}
