import { authenticateAsync } from 'expo-local-authentication'
import * as items from 'expo-secure-store'

import { findSensor } from './biometry'
import { reportFailure } from './reportFailure'
import { CANCELLED } from './types'
import type { SecureStore } from './types'

const CANCELLATIONS = ['user_cancel', 'user_fallback', 'app_cancel', 'system_cancel']

type Check = 'passed' | 'cancelled' | 'failed'

async function checkUser(key: string): Promise<Check> {
  const sensor = await findSensor()
  if (!sensor) return 'passed'
  const outcome = await authenticateAsync({
    promptMessage: sensor.promptTitle,
    promptDescription: sensor.promptDescription,
    disableDeviceFallback: true,
  })
  if (outcome.success) return 'passed'
  if (CANCELLATIONS.includes(outcome.error)) return 'cancelled'
  reportFailure(new Error(outcome.error), { method: 'getKey', key, isProtected: true })
  return 'failed'
}

/** Android: a protected item is an ordinary one, read behind a prompt of the app's own. */
export class SecureKeyStore implements SecureStore {
  setKey = async (key: string, value: string, isProtected: boolean) => {
    await items
      .setItemAsync(key, value)
      .catch((error) => reportFailure(error, { method: 'setKey', key, isProtected }))
  }

  getKey = async (key: string, isProtected = false) => {
    try {
      const check = isProtected ? await checkUser(key) : 'passed'
      if (check === 'cancelled') return CANCELLED
      return check === 'passed' ? await items.getItemAsync(key) : null
    } catch (error) {
      reportFailure(error, { method: 'getKey', key, isProtected })
      return null
    }
  }

  resetKey = (key: string) => items.deleteItemAsync(key)

  getGenericSupportedBiometryType = async () => (await findSensor())?.type ?? null

  getSupportedBiometryName = async () => (await findSensor())?.name ?? null
}
