import { Linking } from 'react-native'

import { buildSettings } from '../buildSettings'

/** Opens the phone's mail composer on a letter. Without a mail app nothing happens. */
const writeTo = (mailbox = '', subject?: string) =>
  Linking.openURL(
    `mailto:${mailbox}${subject ? `?subject=${encodeURIComponent(subject)}` : ''}`,
  ).catch(() => undefined)

export const writeToSupport = (subject?: string) => writeTo(buildSettings.SUPPORT_MAILBOX, subject)

export const writeToDataProtection = (subject?: string) =>
  writeTo(buildSettings.DATA_PROTECTION_MAILBOX, subject)
