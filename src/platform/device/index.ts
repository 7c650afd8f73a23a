import { nativeApplicationVersion } from 'expo-application'
import { DeviceType, deviceType, modelName, osVersion } from 'expo-device'
import { getCalendars, getLocales } from 'expo-localization'

import type { Device } from './types'

export const device: Device = {
  model: modelName ?? '',
  systemVersion: osVersion ?? '',
  appVersion: nativeApplicationVersion ?? '',
  isTablet: deviceType === DeviceType.TABLET,
}

/** The phone's IANA time zone. */
export const getTimezone = () => getCalendars()[0]?.timeZone ?? 'UTC'

/** The language tags that the user prefers, the most preferred first. */
export const getLanguageTags = () => getLocales().map(({ languageTag }) => languageTag)
