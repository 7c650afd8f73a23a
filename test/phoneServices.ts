import type { KeyValueStorage } from '@/platform/keyValueStorage/types'
import { CANCELLED } from '@/platform/secureStore/types'
import type { SecureStore } from '@/platform/secureStore/types'

// The phone's storages as tests know them: in memory, and open to a look inside.

export const storedItems = new Map<string, string>()
export const secrets = new Map<string, string>()

export const keyValueStorage: KeyValueStorage = {
  getItem: async (key) => storedItems.get(key) ?? null,
  setItem: async (key, value) => void storedItems.set(key, value),
  removeItem: async (key) => void storedItems.delete(key),
}

export const openBrowserStore = () => keyValueStorage

/** The secrets that only the sensor gives out. */
export const guardedSecrets = new Set<string>()

/** The phone's sensor, and what comes of its prompts. */
export const sensor = {
  isPresent: false,
  outcome: 'recognised' as 'recognised' | 'refused' | 'cancelled',
  prompts: 0,
}

export const secureStore: SecureStore = {
  getKey: async (key, isProtected) => {
    const secret = secrets.get(key) ?? null
    const isGuarded = guardedSecrets.has(key)
    if (!isGuarded && !(isProtected && sensor.isPresent)) return secret
    if (!sensor.isPresent) return null
    sensor.prompts += 1
    return { recognised: secret, refused: null, cancelled: CANCELLED }[sensor.outcome]
  },
  setKey: async (key, value, isProtected) => {
    secrets.set(key, value)
    if (isProtected && sensor.isPresent) guardedSecrets.add(key)
    else guardedSecrets.delete(key)
  },
  resetKey: async (key) => {
    secrets.delete(key)
    guardedSecrets.delete(key)
  },
  getGenericSupportedBiometryType: async () => (sensor.isPresent ? 'FINGERPRINT' : null),
  getSupportedBiometryName: async () => (sensor.isPresent ? 'Touch ID' : null),
}

export const network = { isConnected: true }
export const isConnected = async () => network.isConnected
export const onReconnection = () => () => {}

export function forgetEverything() {
  storedItems.clear()
  secrets.clear()
  guardedSecrets.clear()
  Object.assign(sensor, { isPresent: false, outcome: 'recognised', prompts: 0 })
  network.isConnected = true
}
