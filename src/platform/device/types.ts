export type Device = {
  os: string
  model: string
  systemVersion: string
  appVersion: string
  isTablet: boolean
}
