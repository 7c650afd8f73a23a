import { openBrowserStore } from '../browserStore'
import type { SecureStore } from './types'

const items = openBrowserStore('secrets')

// A browser has no sensor, so protected items are read without a prompt, as on such a phone.
export const secureStore: SecureStore = {
  setKey: (key, value) => items.setItem(key, value),
  getKey: (key) => items.getItem(key),
  resetKey: (key) => items.removeItem(key),
  getGenericSupportedBiometryType: async () => null,
  getSupportedBiometryName: async () => null,
}
