export type BackKey = {
  /** Takes the key over until the returned function is called. The newest listener alone hears it. */
  listen: (onPress: () => void) => () => void
  leaveApp: () => void
}
