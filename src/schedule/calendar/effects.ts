import { onEvery } from '@/core/effects/listeners'
import { put, select } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { formatCalendarDate, isDateCurrent } from '@/core/time/dates'
import type { DateLike } from '@/core/time/dates'
import { setSelectedScheduleDate } from '../events/actions'
import { checkForNewDay, requestCaledarDateChange, setCurrentDate } from './actions'
import { getCurrentDate } from './selectors'

/** Leads the schedule to a day, whichever was being looked at, without choosing it. */
export function* showDay(date: DateLike): Steps {
  yield* put(requestCaledarDateChange({ date }))
  yield* put(setSelectedScheduleDate({ selectedDate: formatCalendarDate(date), isOnlyShown: true }))
}

/** Schedule and Track begin at today, whichever day was chosen. */
export function* beginAtToday(): Steps {
  yield* put(setCurrentDate())
  yield* showDay(Date.now())
}

export function* rollOverToNewDay(): Steps {
  if (!isDateCurrent(yield* select(getCurrentDate))) yield* beginAtToday()
}

export function* calendarSaga(): Steps {
  yield* onEvery(checkForNewDay, rollOverToNewDay)
}
