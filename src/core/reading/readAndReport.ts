import { crashReporting } from '@/platform/crashReporting'
import type { Faults, Reader } from './readers'

const reported = new Set<string>()

/**
 * Reads what came from outside. The developers learn the names of what could not be read, once in
 * the life of the process: the same answer comes again with each fetch.
 */
export function readAndReport<Value>(
  read: Reader<Value>,
  value: unknown,
  source: Record<string, string>,
  faults: Faults = new Set(),
) {
  const sound = read(value, faults)
  const tags = { ...source, fields: [...faults].sort().join() }
  const report = JSON.stringify(tags)
  if (faults.size && !reported.has(report)) {
    reported.add(report)
    crashReporting.captureMessage('Something was left out that could not be read', {
      level: 'warning',
      tags,
    })
  }
  return sound
}
