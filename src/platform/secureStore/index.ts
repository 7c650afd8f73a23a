import { Platform } from 'react-native'

import { SecureKeyStore } from './SecureKeyStore'
import { SensitiveInfoStorage } from './SensitiveInfoStorage'
import type { SecureStore } from './types'

export const secureStore: SecureStore =
  Platform.OS === 'android' ? new SecureKeyStore() : new SensitiveInfoStorage()
