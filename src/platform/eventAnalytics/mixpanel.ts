import { Mixpanel } from 'mixpanel-react-native'
import { MixpanelQueueManager } from 'mixpanel-react-native/javascript/mixpanel-queue'

import { buildSettings } from '../buildSettings'
import { keyValueStorage } from '../keyValueStorage'
import type { EventAnalytics } from './types'

type WithReset = { mixpanelImpl: { reset: (token: string) => Promise<void> } }

export async function startMixpanel(token: string): Promise<Omit<EventAnalytics, 'timeEvent'>> {
  // In JavaScript, as the library's native part is made for the old architecture only.
  const client = new Mixpanel(token, false, false, keyValueStorage)
  await client.init(false, {}, buildSettings.MIXPANEL_HOST)
  const { mixpanelImpl } = client as unknown as WithReset

  return {
    trackWithProperties: (eventName, properties) => client.track(eventName, properties),
    identify: (userId) => client.identify(userId),
    set: (properties) => client.getPeople().set(properties),
    reset: async () => {
      // The client's own `reset` doesn't tell its end, and would undo an identify that follows.
      await mixpanelImpl.reset(token)
      // It also keeps what it could not yet tell of the user, and would say it of the next one.
      await MixpanelQueueManager.clearQueue(token, '/engage/')
    },
  }
}
