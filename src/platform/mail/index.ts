import { Linking } from 'react-native'

import { buildSettings } from '../buildSettings'

/** Opens the phone's mail composer on a letter; fails on a phone without a mail app. */
const writeTo = (mailbox = '', subject?: string) =>
  Linking.openURL(`mailto:${mailbox}${subject ? `?subject=${encodeURIComponent(subject)}` : ''}`)

export const writeToSupport = (subject?: string) => writeTo(buildSettings.SUPPORT_MAILBOX, subject)

export const writeToDataProtection = (subject?: string) =>
  writeTo(buildSettings.DATA_PROTECTION_MAILBOX, subject)
