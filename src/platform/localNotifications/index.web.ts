import { openBrowserStore } from '../browserStore'
import type { AuthorizationStatus, LocalNotifications } from './types'

// A question stands for the phone's prompt, and its answer is kept as a phone would keep it.
const phone = openBrowserStore('notifications')

async function getAuthorizationStatus(): Promise<AuthorizationStatus> {
  const answer = await phone.getItem('isAllowed')
  if (answer === null) return 'notDetermined'
  return answer === 'true' ? 'authorised' : 'denied'
}

const ask = () => phone.setItem('isAllowed', String(window.confirm('Allow notifications?')))

export const localNotifications: LocalNotifications = {
  getAuthorizationStatus,
  requestPermission: () => ask().then(getAuthorizationStatus),
  openSettings: ask,
  // The browser plans none.
  cancelAll: async () => {},
}
