import { GENERIC_BIOMETRY_TYPES } from './types'
import type { BiometryType } from './types'

/** How the app speaks of a phone's sensor. */
export type Sensor = {
  type: BiometryType
  name: string
  promptTitle: string
  promptDescription: string
}

export const FINGERPRINT: Sensor = {
  type: GENERIC_BIOMETRY_TYPES.FINGERPRINT,
  name: 'Touch ID',
  promptTitle: 'Touch ID unlock',
  promptDescription: 'Scan your fingerprint on the device scanner to continue',
}

export const FACE: Sensor = {
  type: GENERIC_BIOMETRY_TYPES.FACE,
  name: 'Face ID',
  promptTitle: 'Face ID unlock',
  promptDescription: 'Scan your face on the device scanner to continue',
}

export const SEVERAL: Sensor = {
  type: GENERIC_BIOMETRY_TYPES.FINGERPRINT,
  name: 'Biometric unlock',
  promptTitle: 'Biometry unlock',
  promptDescription: 'Please authenticate with your current biometry',
}
