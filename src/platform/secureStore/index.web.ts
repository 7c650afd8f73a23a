import { openBrowserStore } from '../browserStore'
import { buildSettings } from '../buildSettings'
import { FACE, FINGERPRINT, SEVERAL } from './sensors'
import { CANCELLED } from './types'
import type { SecureStore } from './types'

const items = openBrowserStore('secrets')

// A browser has no sensor, unless its page names one: a question then stands for the prompt.
const sensor = [FINGERPRINT, FACE, SEVERAL].find(({ name }) => name === buildSettings.BIOMETRY)

const isUserRecognised = () =>
  !sensor || window.confirm(`${sensor.promptTitle}\n${sensor.promptDescription}`)

export const secureStore: SecureStore = {
  setKey: (key, value) => items.setItem(key, value),
  getKey: async (key, isProtected) =>
    isProtected && !isUserRecognised() ? CANCELLED : items.getItem(key),
  resetKey: (key) => items.removeItem(key),
  getGenericSupportedBiometryType: async () => sensor?.type ?? null,
  getSupportedBiometryName: async () => sensor?.name ?? null,
}
