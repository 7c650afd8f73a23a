import { crashReporting } from '@/platform/crashReporting'
import { device } from '@/platform/device'
import { MixpanelTracker } from '@/platform/eventAnalytics'
import { posthog } from '@/platform/productAnalytics'

/** Tells the analytics services whose events follow. */
export function identifyToAnalytics(userId: string | number | null) {
  if (userId === null) {
    crashReporting.captureMessage(
      "No user ID received from backend, Mixpanel.identify wasn't called",
      { level: 'warning' },
    )
    return
  }
  MixpanelTracker.identify(String(userId))
  posthog.identify(String(userId))
}

type Identity = { isEmployee: boolean | null; email: string; id: string | number | null }

/** Staff are looked up by their address, everybody else is a number. */
export const identifyToCrashReporting = ({ isEmployee, email, id }: Identity) =>
  crashReporting.setUser(isEmployee ? { email } : { id: String(id ?? '') })

export function forgetPushToken(pushToken: string) {
  if (device.os === 'android') MixpanelTracker.clearPushRegistrationId(pushToken)
  else MixpanelTracker.removePushDeviceToken(pushToken)
}

/** What follows a sign-out must not count as the last user's. */
export function forgetIdentity() {
  MixpanelTracker.reset()
  posthog.reset()
  crashReporting.setUser(null)
}
