import { crashReporting } from '@/platform/crashReporting'
import type { Faults, Reader } from './readers'

/** Reads what came from outside. The developers learn the names of what could not be read, once. */
export function readAndReport<Value>(
  read: Reader<Value>,
  value: unknown,
  source: Record<string, string>,
) {
  const faults: Faults = new Set()
  const sound = read(value, faults)
  if (faults.size) {
    crashReporting.captureMessage('Something was left out that could not be read', {
      level: 'warning',
      tags: { ...source, fields: [...faults].sort().join() },
    })
  }
  return sound
}
