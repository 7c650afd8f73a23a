import {
  AuthenticationType,
  isEnrolledAsync,
  supportedAuthenticationTypesAsync,
} from 'expo-local-authentication'

import { FACE, FINGERPRINT, SEVERAL } from './sensors'
import type { Sensor } from './sensors'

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
