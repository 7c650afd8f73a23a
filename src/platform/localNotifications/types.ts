/** What the phone allows the app's notifications. Provisional ones arrive quietly, on iOS. */
export type AuthorizationStatus = 'authorised' | 'provisional' | 'denied' | 'notDetermined'

export type LocalNotifications = {
  getAuthorizationStatus: () => Promise<AuthorizationStatus>
  /** Shows the phone's own question. */
  requestPermission: () => Promise<AuthorizationStatus>
  /** Opens the page of the phone's settings on which the user allows them. */
  openSettings: () => Promise<void>
  /** Removes those that are shown, and those that are planned. */
  cancelAll: () => Promise<void>
}
