import * as items from 'expo-secure-store'

import { findSensor } from './biometry'
import { reportFailure } from './reportFailure'
import { CANCELLED } from './types'
import type { SecureStore } from './types'

const SERVICE_NAME = 'dorrowbank'
const ANY_BIOMETRY = 'Please authenticate with your current biometry'

const isCancellation = (error: unknown) =>
  error instanceof Error && /cancell?ed (the operation|by user)/i.test(error.message)

/** iOS: the keychain itself guards a protected item, and asks for the finger or face. */
export class SensitiveInfoStorage implements SecureStore {
  setKey = async (key: string, value: string, isProtected: boolean) => {
    try {
      // An item keeps the protection it was made with, so the old one goes first.
      await this.resetKey(key)
      await items.setItemAsync(key, value, {
        keychainService: SERVICE_NAME,
        // No backup carries a token to another phone.
        keychainAccessible: items.WHEN_UNLOCKED_THIS_DEVICE_ONLY,
        requireAuthentication: isProtected && items.canUseBiometricAuthentication(),
      })
    } catch (error) {
      reportFailure(error, { method: 'setKey', key, isProtected })
    }
  }

  getKey = async (key: string, isProtected = false) => {
    try {
      return await items.getItemAsync(key, {
        keychainService: SERVICE_NAME,
        requireAuthentication: isProtected && items.canUseBiometricAuthentication(),
        authenticationPrompt: (await findSensor())?.promptDescription ?? ANY_BIOMETRY,
      })
    } catch (error) {
      if (isCancellation(error)) return CANCELLED
      reportFailure(error, { method: 'getKey', key, isProtected })
      return null
    }
  }

  resetKey = (key: string) => items.deleteItemAsync(key, { keychainService: SERVICE_NAME })

  getGenericSupportedBiometryType = async () => (await findSensor())?.type ?? null

  getSupportedBiometryName = async () => (await findSensor())?.name ?? null
}
