import { formatCalendarDate } from './dates'

// A timer for midnight itself would miss a change of the phone's clock or zone.
const TICK = 1000

/** Tells of each new day on the phone's calendar, until the returned function is called. */
export function atEachNewDay(listener: () => void) {
  let day = formatCalendarDate(Date.now())
  const clock = setInterval(() => {
    const today = formatCalendarDate(Date.now())
    if (today === day) return
    day = today
    listener()
  }, TICK)
  return () => clearInterval(clock)
}
