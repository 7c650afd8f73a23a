// The native halves of the libraries. Everything above them is the code that runs on a phone.
import 'react-native-gesture-handler/jestSetup'

import { FlatList, Image } from 'react-native'

jest.mock('expo-constants', () => ({
  expoConfig: {
    extra: {
      API_HOST: 'http://stand-in/',
      ENVIRONMENT: 'DEVELOPMENT',
      ENV_NAME: 'Local',
      SUPPORT_MAILBOX: 'support@example.org',
      THE_KELBRIN_PARDOLLOW_HOTLINE: 'tel:+441632960123',
      THE_KELBRIN_PARDOLLOW_HOTLINE_TEXT: '01632 960123',
      DATA_PROTECTION_MAILBOX: 'privacy@example.org',
      SAMPLE_EMAIL: 'name@example.com',
      SHARED_URL: 'https://example.org/app',
    },
  },
}))
jest.mock('expo-application', () => ({
  nativeApplicationVersion: '3.12.0',
  getAndroidId: () => 'an-android-phone',
  getIosIdForVendorAsync: async () => 'an-iphone',
}))
jest.mock('expo-localization', () => ({
  getCalendars: () => [{ timeZone: process.env.TZ }],
  getLocales: () => [{ languageTag: 'en-GB' }],
}))
jest.mock('expo-sqlite/kv-store', () => {
  const { records } = require('./phoneMemory')
  return {
    SQLiteStorage: class {
      getItemAsync = async (key: string) => records.get(key) ?? null
      setItemAsync = async (key: string, value: string) => void records.set(key, value)
      removeItemAsync = async (key: string) => records.delete(key)
    },
  }
})
jest.mock('expo-local-authentication', () => {
  const { sensor } = require('./phoneMemory')
  return {
    AuthenticationType: { FINGERPRINT: 1, FACIAL_RECOGNITION: 2 },
    isEnrolledAsync: async () => sensor.isPresent,
    supportedAuthenticationTypesAsync: async () => [1],
    authenticateAsync: async () => ({ success: sensor.isFingerGiven, error: 'user_cancel' }),
  }
})
jest.mock('expo-secure-store', () => {
  const { secrets, sensor } = require('./phoneMemory')
  return {
    canUseBiometricAuthentication: () => sensor.isPresent,
    getItemAsync: async (key: string, options?: { requireAuthentication?: boolean }) => {
      if (options?.requireAuthentication && !sensor.isFingerGiven)
        throw new Error('User canceled the operation.')
      return secrets.get(key) ?? null
    },
    setItemAsync: async (key: string, value: string) => void secrets.set(key, value),
    deleteItemAsync: async (key: string) => void secrets.delete(key),
  }
})
jest.mock('expo-screen-capture', () => ({
  allowScreenCaptureAsync: jest.fn(async () => {}),
  preventScreenCaptureAsync: jest.fn(async () => {}),
}))
jest.mock('react-native-keyboard-controller', () =>
  require('react-native-keyboard-controller/jest'),
)
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock'),
)
jest.mock('@react-native-community/datetimepicker', () => ({
  __esModule: true,
  default: 'DateTimePicker',
  DateTimePickerAndroid: { open: jest.fn(), dismiss: jest.fn() },
}))
jest.mock('react-native-notify-kit', () => ({
  ...require('react-native-notify-kit/jest-mock'),
  __esModule: true,
  default: require('./notificationCentre').notifyKit,
}))
// Both stores count the same steps on every day. The Android phone is too old for Health Connect.
jest.mock('@kingstinct/react-native-healthkit', () => ({
  isHealthDataAvailableAsync: async () => true,
  requestAuthorization: async () => true,
  queryStatisticsForQuantity: async () => ({ sumQuantity: { quantity: 4321 } }),
}))
jest.mock('react-native-google-fit', () => ({
  __esModule: true,
  default: {
    isAvailable: (answer: (error: boolean, isThere: boolean) => void) => answer(false, true),
    authorize: async () => ({ success: true }),
    disconnect: () => {},
    getDailyStepCountSamples: async ({ startDate }: { startDate: string }) => [
      {
        source: 'com.google.android.gms:estimated_steps',
        steps: [{ date: startDate.slice(0, 10), value: 4321 }],
      },
    ],
  },
  BucketUnit: {},
  Scopes: {},
}))
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }))

// The preset's own mock of it throws.
jest.spyOn(Image, 'getSize').mockImplementation(async (_, done) => done?.(320, 240))

// Nothing has a place on a screen here, by which a list could bring it into sight.
jest.spyOn(FlatList.prototype, 'getNativeScrollRef').mockReturnValue(null)
