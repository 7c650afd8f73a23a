/*
 * Turns the makers of single days into a patient's history, oldest day first, with some days left
 * out and nothing later than the start. The draws depend only on day and topic, so equal starts
 * give equal logs.
 */
import { addDays } from '@/core/time/dates'
import type { LogTime } from '@/core/time/logTime'
import { dayIn, momentIn, offsetIn } from '@/core/time/zones'
import type { NewLogEntry } from '@/tracking/log/types'
import type { Start } from '@backend/core/state'
import { logsOfDay } from './demoDay'
import type { DayLog, DemoDay } from './demoDay'
import { logsOfHeavyDay } from './heavyDay'

/**
 * Nothing is logged 9, 26, 43 and so on days ago, nor from 55 to 58.
 */
const isGap = (daysAgo: number) => daysAgo % 17 === 9 || (daysAgo >= 55 && daysAgo <= 58)

/** Looks like chance, and is the same at every start. */
function scatter(daysAgo: number, topic: number) {
  const wave = Math.sin(daysAgo * 12.9898 + topic * 78.233) * 43758.5453
  // Taking the floor away leaves 0 up to but not 1, also below zero: -2.3 gives 0.7.
  return wave - Math.floor(wave)
}

/** So many days of logs, up to the stand-in's start. */
function pastLogs(
  { time, zone }: Start,
  days: number,
  logsOf: (day: DemoDay) => DayLog[],
): NewLogEntry[] {
  const today = dayIn(zone, time)
  // Log dates carry the patient's clock time with a Z, so the present is shifted likewise before
  // the two are compared as text.
  const present = new Date(time + offsetIn(zone, time)).toISOString()

  const logsOn = (daysAgo: number) => {
    const day = addDays(today, -daysAgo)
    return logsOf({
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

  return Array.from({ length: days }, (_, index) => days - 1 - index)
    .filter((daysAgo) => !isGap(daysAgo))
    .flatMap(logsOn)
    .filter(({ date }) => date <= present)
}

export const demoLogs = (start: Start) => pastLogs(start, 105, logsOfDay)
export const heavyLogs = (start: Start) => pastLogs(start, 365, logsOfHeavyDay)
