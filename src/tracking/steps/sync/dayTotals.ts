import type { CalendarDate } from '@/core/time/dates'
import { dayOfLog } from '@/core/time/logTime'
import type { LogTime } from '@/core/time/logTime'
import { readStepsOf } from '../../healthApps/phoneStore/reading'

export type DayTotal = { date: LogTime; value: number }

const lastOfEachDay = (times: LogTime[]) => new Map(times.map((time) => [dayOfLog(time), time]))

/** The totals of those of the listed days that have any, read one after another. */
export async function readDayTotals(times: LogTime[]) {
  const totals: DayTotal[] = []
  for (const [day, date] of lastOfEachDay(times)) {
    const value = await readStepsOf(day)
    if (value > 0) totals.push({ date, value })
  }
  return totals
}

type Recorded = { day: CalendarDate; steps: number }

/** The oldest total comes first. What is recorded is known of the selected day only. */
export function isWorthSending([first]: DayTotal[], recorded: Recorded, today: CalendarDate) {
  if (!first) return false
  const isAllAboutToday = dayOfLog(first.date) === today && recorded.day === today
  return !isAllAboutToday || first.value > recorded.steps
}
