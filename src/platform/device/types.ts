export type Device = {
  model: string
  systemVersion: string
  appVersion: string
  isTablet: boolean
}
