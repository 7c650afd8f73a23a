import PostHog from 'posthog-react-native'
import type { PostHogOptions } from 'posthog-react-native'

import { buildSettings } from '../buildSettings'
import { crashReporting } from '../crashReporting'
import { device, getDeviceId } from '../device'
import { keyValueStorage } from '../keyValueStorage'
import type { ProductAnalytics } from './types'

type Properties = Parameters<PostHog['capture']>[1]

const options: PostHogOptions = {
  host: buildSettings.POSTHOG_HOST,
  customStorage: keyValueStorage,
  captureAppLifecycleEvents: true,
  // The device is known before its user is.
  personProfiles: 'always',
  // The app draws its survey itself, and has no features to switch.
  disableSurveys: true,
  disableRemoteFeatureFlags: true,
  // The link that opened the app may carry an invitation or the code of a sign-in.
  before_send: ({ properties: { url, ...properties } = {}, ...event }) => ({
    ...event,
    properties,
  }),
}

async function captureDeviceId(client: PostHog) {
  try {
    const properties = { 'Device ID': await getDeviceId(), 'Device OS': device.os }
    client.capture('set_device_properties', { $set: properties })
  } catch (error) {
    crashReporting.captureException(new Error("PostHog couldn't capture"), {
      level: 'warning',
      tags: { error: String(error) },
    })
  }
}

export async function startPostHog(token: string): Promise<ProductAnalytics> {
  const client = new PostHog(token, options)
  await client.ready()
  await captureDeviceId(client)

  return {
    identify: (userId) => client.identify(userId),
    reset: () => client.reset(),
    capture: (eventName, properties) => client.capture(eventName, properties as Properties),
    screen: (name) => client.screen(name),
  }
}
