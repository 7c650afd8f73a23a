import { Linking } from 'react-native'

import { buildSettings } from '../buildSettings'

/** Opens the phone's mail composer on a letter to the support mailbox. */
export const writeToSupport = (subject = '') =>
  Linking.openURL(`mailto:${buildSettings.SUPPORT_MAILBOX}?subject=${encodeURIComponent(subject)}`)

export const writeToDataProtection = () =>
  Linking.openURL(`mailto:${buildSettings.DATA_PROTECTION_MAILBOX}`)
