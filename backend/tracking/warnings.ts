import type { LogEntry } from '@/tracking/log/types'
import { isNormalTemperature } from '@/tracking/vitalSigns/temperature/normalRange'
import type { Account } from '@backend/core/state'

function adviceOn({ logClass, logTypeName, level, data }: LogEntry) {
  if (level?.isDanger) {
    return `${logTypeName} at this level needs attention. Please **call your care team today**.`
  }
  if (logClass === 'TEMPERATURE' && !isNormalTemperature(data.value ?? NaN, data.unit)) {
    return 'This temperature can be a sign of infection. Please **call your care team now**.'
  }
  return undefined
}

/** Every project of the account warns of a dangerous value: consent is for the app to check. */
export function withWarnings(log: LogEntry, { record: { projects = [] } }: Account): LogEntry {
  const message = adviceOn(log)
  const warningMessages = message
    ? projects.map(({ name = '' }) => ({ projectName: name, message }))
    : []
  return { ...log, warningMessages }
}
