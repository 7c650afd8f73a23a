import { allowScreenCaptureAsync, preventScreenCaptureAsync } from 'expo-screen-capture'

import type { SecureWindow } from './types'

let isProtectedNow = false

export const secureWindow: SecureWindow = {
  isAvailable: true,
  async setIsProtected(isProtected) {
    if (isProtected === isProtectedNow) return
    isProtectedNow = isProtected
    try {
      await (isProtected ? preventScreenCaptureAsync() : allowScreenCaptureAsync())
    } catch (error) {
      // The next call tries again.
      isProtectedNow = !isProtected
      throw error
    }
  },
}
