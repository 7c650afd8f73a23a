import { getAndroidId, getIosIdForVendorAsync, nativeApplicationVersion } from 'expo-application'
import { DeviceType, deviceType, modelName, osVersion } from 'expo-device'
import { getCalendars, getLocales } from 'expo-localization'
import { Platform } from 'react-native'

import type { Device } from './types'

export const device: Device = {
  os: Platform.OS,
  model: modelName ?? '',
  systemVersion: osVersion ?? '',
  appVersion: nativeApplicationVersion ?? '',
  isTablet: deviceType === DeviceType.TABLET,
}

/** What tells this phone from every other, as long as the app stays installed. */
export const getDeviceId = async () =>
  Platform.OS === 'android' ? getAndroidId() : ((await getIosIdForVendorAsync()) ?? '')

/** The phone's IANA time zone. */
export const getTimezone = () => getCalendars()[0]?.timeZone ?? 'UTC'

/** The language tags that the user prefers, the most preferred first. */
export const getLanguageTags = () => getLocales().map(({ languageTag }) => languageTag)
