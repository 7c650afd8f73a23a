import { getUserDetailsRequest } from '@/accounts/user/requests'
import { onEvery } from '@/core/effects/listeners'
import { put, select } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { globalIsAt, globalNavigate } from '@/core/navigation/globalNavigation'
import type { PlainRoute, RouteName } from '@/core/navigation/types'
import { IN_BACKGROUND } from '@/core/requests/steering'
import type { Steering } from '@/core/requests/types'
import { formatCalendarDate } from '@/core/time/dates'
import { dayOfLog } from '@/core/time/logTime'
import type { LogTime } from '@/core/time/logTime'
import { setCurrentDate } from '@/schedule/calendar/actions'
import {
  requestDatesToLogSteps,
  setDatesToLogSteps,
  setSelectedLogDate,
  setShownLogDate,
  updateLogs,
} from './actions'
import { findDatesToLogSteps, firstDayOfStepsSync } from './phoneSteps'
import {
  getCurrentLogsRequest,
  getLogsRequest,
  getLogTypesRequest,
  getPhoneStepsLogsRequest,
  getRecentActivityListRequest,
  getRecentSymptomsListRequest,
} from './requests'
import { getShownLogDate, isStillWanted } from './selectors'

/**
 * Fetches the shown day's logs again, and today's for the home screen. After a save, an error would
 * pass for that of the save.
 */
export function* reloadDay(manner: Steering = { failsQuietly: true }): Steps {
  const day = yield* select(getShownLogDate)
  yield* put(getLogsRequest({ startDate: day, endDate: day, ...manner }))
  yield* put(getCurrentLogsRequest(manner))
}

/**
 * A form is followed by the list of its log's day: without the new log, it would be entered a second
 * time. A slow answer may find the user elsewhere, perhaps about to log on another day.
 */
export function* followForm(date: LogTime, list: PlainRoute, ...forms: RouteName[]): Steps {
  if (!globalIsAt(...forms)) return yield* reloadDay(IN_BACKGROUND)
  globalNavigate(list)
  yield* put(setShownLogDate({ shownDate: dayOfLog(date) }))
  yield* reloadDay()
}

function* onTypesLoaded({ payload }: ActionOf<typeof getLogTypesRequest.succeeded>): Steps {
  if (payload?.fetchLogs) yield* reloadDay(IN_BACKGROUND)
  if (payload?.fetchRecentActivities) yield* put(getRecentActivityListRequest(IN_BACKGROUND))
  if (payload?.fetchRecentSymptoms) yield* put(getRecentSymptomsListRequest(IN_BACKGROUND))
}

/** A day's logs can be shown without the catalogue. */
function* onTypesFailed({ payload }: ActionOf<typeof getLogTypesRequest.failed>): Steps {
  if (payload?.fetchLogs) yield* reloadDay(IN_BACKGROUND)
}

function* onStepsDatesRequested(): Steps {
  const now = new Date()
  yield* put(
    getPhoneStepsLogsRequest({
      startDate: firstDayOfStepsSync(now),
      endDate: formatCalendarDate(now),
      ...IN_BACKGROUND,
    }),
  )
}

const onPhoneStepsLogsLoaded = ({
  response,
}: ActionOf<typeof getPhoneStepsLogsRequest.succeeded>) =>
  put(setDatesToLogSteps(findDatesToLogSteps(response.data, new Date())))

function* onLogsLoaded(answer: ActionOf<typeof getLogsRequest.succeeded>): Steps {
  if (yield* select(isStillWanted(answer))) yield* put(updateLogs({ data: answer.response.data }))
}

export const selectToday = () =>
  put(setSelectedLogDate({ selectedDate: formatCalendarDate(Date.now()) }))

export function* logDaySaga(): Steps {
  yield* onEvery(getUserDetailsRequest.succeeded, () => put(getLogTypesRequest(IN_BACKGROUND)))
  yield* onEvery(getLogTypesRequest.succeeded, onTypesLoaded)
  yield* onEvery(getLogTypesRequest.failed, onTypesFailed)
  yield* onEvery(requestDatesToLogSteps, onStepsDatesRequested)
  yield* onEvery(getPhoneStepsLogsRequest.succeeded, onPhoneStepsLogsLoaded)
  yield* onEvery(getLogsRequest.succeeded, onLogsLoaded)
  yield* onEvery(setCurrentDate, selectToday)
}
