import type { KeyValueStorage } from '../src/platform/keyValueStorage/types'
import type { SecureStore } from '../src/platform/secureStore/types'

// The phone's storages as tests know them: in memory, and open to a look inside.

export const storedItems = new Map<string, string>()
export const secrets = new Map<string, string>()

export const keyValueStorage: KeyValueStorage = {
  getItem: async (key) => storedItems.get(key) ?? null,
  setItem: async (key, value) => void storedItems.set(key, value),
  removeItem: async (key) => void storedItems.delete(key),
}

export const secureStore: SecureStore = {
  getKey: async (key) => secrets.get(key) ?? null,
  setKey: async (key, value) => void secrets.set(key, value),
  resetKey: async (key) => void secrets.delete(key),
  getGenericSupportedBiometryType: async () => null,
  getSupportedBiometryName: async () => null,
}

export const network = { isConnected: true }
export const isConnected = async () => network.isConnected

export function forgetEverything() {
  storedItems.clear()
  secrets.clear()
  network.isConnected = true
}
