import { Linking } from 'react-native'

import { buildSettings } from '../buildSettings'
import { plainLinks } from './plainLinks'
import type { DeepLinks } from './types'

/** Without the service's key, links of the app's own schemes still open. */
export const deepLinks: DeepLinks = buildSettings.BRANCH_KEY
  ? require('./branch').branchLinks
  : plainLinks({
      getOpeningLink: async () => Linking.getInitialURL(),
      onLink(listener) {
        const subscription = Linking.addEventListener('url', ({ url }) => listener(url))
        return () => subscription.remove()
      },
    })
