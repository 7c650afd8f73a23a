export type SecureWindow = {
  isAvailable: boolean
  /** A protected window shows in no preview of the recent apps, and in no capture of the screen. */
  setIsProtected: (isProtected: boolean) => Promise<void>
}
