import {
  AuthenticationType,
  isEnrolledAsync,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication'

import { GENERIC_BIOMETRY_TYPES } from './types'
import type { BiometryType } from './types'

/** How the app speaks of a phone's sensor. */
export type Sensor = {
  type: BiometryType
  name: string
  promptTitle: string
  promptDescription: string
}

const FINGERPRINT: Sensor = {
  type: GENERIC_BIOMETRY_TYPES.FINGERPRINT,
  name: 'Touch ID',
  promptTitle: 'Touch ID unlock',
  promptDescription: 'Scan your fingerprint on the device scanner to continue',
}

const FACE: Sensor = {
  type: GENERIC_BIOMETRY_TYPES.FACE,
  name: 'Face ID',
  promptTitle: 'Face ID unlock',
  promptDescription: 'Scan your face on the device scanner to continue',
}

const SEVERAL: Sensor = {
  type: GENERIC_BIOMETRY_TYPES.FINGERPRINT,
  name: 'Biometric unlock',
  promptTitle: 'Biometry unlock',
  promptDescription: 'Please authenticate with your current biometry',
}

async function queryTypes() {
  return (await isEnrolledAsync()) ? await supportedAuthenticationTypesAsync() : []
}

/** The sensor that the user can unlock with, or null when there is none. */
export async function findSensor(): Promise<Sensor | null> {
  const types = await queryTypes().catch(() => [])
  if (!types.length) return null
  if (types.length > 1) return SEVERAL
  if (types[0] === AuthenticationType.FINGERPRINT) return FINGERPRINT
  return types[0] === AuthenticationType.FACIAL_RECOGNITION ? FACE : SEVERAL
}
