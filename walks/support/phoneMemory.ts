import type { createPersistor } from '@/core/storedState/persistor'

// What the phone of the current walk holds.

export const records = new Map<string, string>()
export const secrets = new Map<string, string>()
/** The phone's fingerprint sensor, and whether its user gives the finger. */
export const sensor = { isPresent: false, isFingerGiven: true }
export const running: { persistor?: ReturnType<typeof createPersistor> } = {}

export function fillMemory(left?: Record<'records' | 'secrets', Record<string, string>>) {
  records.clear()
  secrets.clear()
  Object.assign(sensor, { isPresent: false, isFingerGiven: true })
  for (const [key, text] of Object.entries(left?.records ?? {})) records.set(key, text)
  for (const [key, text] of Object.entries(left?.secrets ?? {})) secrets.set(key, text)
}
