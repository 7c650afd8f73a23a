import * as Sentry from '@sentry/react-native'
import type { ErrorEvent } from '@sentry/react-native'

import { buildSettings } from '../buildSettings'
import { device, getDeviceId } from '../device'
import { withShortAddresses } from './shortAddresses'
import type { CrashReporting } from './types'

// Only the app's own breadcrumbs: addresses, console texts and pressed elements can hold what the
// user typed.
const noTraces = { console: false, dom: false, fetch: false, history: false, xhr: false }
const noNativeTraces = { enableNetworkBreadcrumbs: false }

const shorten = <Value>(value: Value) =>
  typeof value === 'string' ? withShortAddresses(value) : value

// The system's own messages name the address that it could not open.
const withoutAddresses = ({ message, exception, tags = {}, ...event }: ErrorEvent): ErrorEvent => ({
  ...event,
  message: shorten(message),
  exception: { values: exception?.values?.map((one) => ({ ...one, value: shorten(one.value) })) },
  tags: Object.fromEntries(Object.entries(tags).map(([name, value]) => [name, shorten(value)])),
})

const prepareReport = (event: ErrorEvent) =>
  event.contexts?.device?.simulator === true ? null : withoutAddresses(event)

/** Starts the library. On Android an unknown user is told by the phone. */
export async function startSentry(): Promise<CrashReporting> {
  Sentry.init({
    dsn: buildSettings.SENTRY_DSN,
    environment: buildSettings.ENV_NAME,
    beforeSend: prepareReport,
    integrations: [Sentry.breadcrumbsIntegration(noTraces)],
    ...noNativeTraces,
  })
  const somebody = device.os === 'android' ? { id: await getDeviceId() } : null
  const setUser: CrashReporting['setUser'] = (user) => {
    // The next user's reports must not tell of the last one.
    if (!user) Sentry.getIsolationScope().clearBreadcrumbs()
    Sentry.setUser(user ?? somebody)
  }
  setUser(null)

  const { captureException, captureMessage, addBreadcrumb } = Sentry
  return { captureException, captureMessage, addBreadcrumb, setUser }
}
