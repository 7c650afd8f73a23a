import { SQLiteStorage } from 'expo-sqlite/kv-store'

import type { KeyValueStorage } from './types'

// Not AsyncStorage: on Android it fails on records of more than two megabytes.
const storage = new SQLiteStorage('store.db')

export const keyValueStorage: KeyValueStorage = {
  getItem: (key) => storage.getItemAsync(key),
  setItem: (key, value) => storage.setItemAsync(key, value),
  removeItem: async (key) => {
    await storage.removeItemAsync(key)
  },
}
