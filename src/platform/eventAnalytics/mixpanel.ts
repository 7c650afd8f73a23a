import { Mixpanel } from 'mixpanel-react-native'
import { MixpanelQueueManager } from 'mixpanel-react-native/javascript/mixpanel-queue'

import { buildSettings } from '../buildSettings'
import { keyValueStorage } from '../keyValueStorage'
import type { EventAnalytics } from './types'

/** The library's own operations, which tell when they are done. */
type WithInsides = {
  mixpanelImpl: {
    reset: (token: string) => Promise<void>
    remove: (token: string, property: string, value: string) => Promise<void>
    core: { flush: (token: string) => Promise<void> }
  }
}

export async function startMixpanel(token: string): Promise<Omit<EventAnalytics, 'timeEvent'>> {
  // In JavaScript, as the library's native part is made for the old architecture only. The list in
  // package.json leaves it out of the apps.
  const client = new Mixpanel(token, false, false, keyValueStorage)
  await client.init(false, {}, buildSettings.MIXPANEL_HOST)
  const { mixpanelImpl } = client as unknown as WithInsides

  // Sent at once: the reset that follows at a sign-out drops what still waits.
  const removerFrom = (devices: string) => async (pushToken: string) => {
    await mixpanelImpl.remove(token, devices, pushToken)
    await mixpanelImpl.core.flush(token)
  }

  return {
    trackWithProperties: (eventName, properties) => client.track(eventName, properties),
    identify: (userId) => client.identify(userId),
    set: (properties) => client.getPeople().set(properties),
    removePushDeviceToken: removerFrom('$ios_devices'),
    clearPushRegistrationId: removerFrom('$android_devices'),
    reset: async () => {
      // The client's own `reset` doesn't tell its end, and would undo an identify that follows.
      await mixpanelImpl.reset(token)
      // It also keeps what it could not yet tell of the user, and would say it of the next one.
      await MixpanelQueueManager.clearQueue(token, '/engage/')
    },
  }
}
