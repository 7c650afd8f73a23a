import { addDays } from '@/core/time/dates'
import type { LogTime } from '@/core/time/logTime'
import { dayIn, momentIn, offsetIn } from '@/core/time/zones'
import type { NewLogEntry } from '@/tracking/log/types'
import type { Start } from '@backend/core/state'
import { logsOfDay } from './demoDay'

const DAYS = 105

const isGap = (daysAgo: number) => daysAgo % 17 === 9 || (daysAgo >= 55 && daysAgo <= 58)

/** Looks like chance, and is the same at every start. */
function scatter(daysAgo: number, topic: number) {
  const wave = Math.sin(daysAgo * 12.9898 + topic * 78.233) * 43758.5453
  return wave - Math.floor(wave)
}

/** The demo patient's months of logs, up to the stand-in's start. */
export function demoLogs({ time, zone }: Start): NewLogEntry[] {
  const today = dayIn(zone, time)
  const present = new Date(time + offsetIn(zone, time)).toISOString()

  const logsOn = (daysAgo: number) => {
    const day = addDays(today, -daysAgo)
    return logsOfDay({
      daysAgo,
      chance: (topic) => scatter(daysAgo, topic),
      momentAt: (clock, daysOff = 0) =>
        momentIn(zone, `${addDays(day, daysOff)}T${clock}`).toISOString(),
    }).map(([logTypeIdentifier, clock, data]) => ({
      logTypeIdentifier,
      data,
      date: new Date(`${day}T${clock}Z`).toISOString() as LogTime,
    }))
  }

  return Array.from({ length: DAYS }, (_, index) => DAYS - 1 - index)
    .filter((daysAgo) => !isGap(daysAgo))
    .flatMap(logsOn)
    .filter(({ date }) => date <= present)
}
