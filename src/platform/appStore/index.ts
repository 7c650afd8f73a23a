import { Linking, Platform } from 'react-native'

import { buildSettings } from '../buildSettings'
import { crashReporting } from '../crashReporting'

/** Opens the app's page in the phone's app store. */
export async function navigateToStore() {
  const { APP_STORE_LINK, PLAY_STORE_LINK } = buildSettings
  try {
    await Linking.openURL((Platform.OS === 'ios' ? APP_STORE_LINK : PLAY_STORE_LINK) ?? '')
  } catch (error) {
    crashReporting.captureException(error, {
      level: 'warning',
      tags: { method: 'navigateToStore' },
    })
  }
}
