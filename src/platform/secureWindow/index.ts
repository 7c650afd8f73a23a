import type { SecureWindow } from './types'

/** Only Android lets an app keep its window out of previews and captures. */
export const secureWindow: SecureWindow = { isAvailable: false, setIsProtected: async () => {} }
