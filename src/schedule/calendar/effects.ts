import { onEvery } from '@/core/effects/listeners'
import { put, select } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { formatCalendarDate } from '@/core/time/dates'
import type { DateLike } from '@/core/time/dates'
import { setSelectedScheduleDate } from '../events/actions'
import { checkForNewDay, requestCaledarDateChange, setCurrentDate } from './actions'
import { getCurrentDate } from './selectors'

/** Leads the schedule to a day, whichever was being looked at. */
export function* showDay(date: DateLike): Steps {
  yield* put(requestCaledarDateChange({ date }))
  yield* put(setSelectedScheduleDate({ selectedDate: formatCalendarDate(date) }))
}

/** The first return to the app on a new day leads to that day; later ones keep the day chosen. */
export function* rollOverToToday(): Steps {
  const today = formatCalendarDate(Date.now())
  if ((yield* select(getCurrentDate)) === today) return
  yield* put(setCurrentDate())
  yield* showDay(today)
}

export function* calendarSaga(): Steps {
  yield* onEvery(checkForNewDay, rollOverToToday)
}
