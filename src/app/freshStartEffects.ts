import { getCancerTypesRequest } from '@/accounts/profile/cancerTypes/requests'
import { getUserProjectsRequest } from '@/accounts/user/requests'
import { getIsAuthenticated } from '@/accounts/user/selectors'
import { loadFirstPage } from '@/content/articles/effects'
import { getTopArticlesRequest } from '@/content/articles/requests'
import { updateCoursesPreviews } from '@/content/courses/actions'
import { brokenScreenRetried, startedAfresh } from '@/core/activity/actions'
import { onEvery } from '@/core/effects/listeners'
import { put, select } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { sendAndWait } from '@/core/requests/sendAndWait'
import { whileSignedIn } from '@/core/signIn/whileSignedIn'
import { getUserProjectsArticlesRequest } from '@/programmes/requests'
import { getAllQuestionnairesRequest } from '@/questionnaires/requests'
import { getReportsRequest } from '@/reports/requests'
import { getReportPeriod } from '@/reports/selectors'
import { allAppointmentsWindow } from '@/schedule/carePlan/appointmentWindows'
import { getAllAppointmentsRequest, getAllMedicationsRequest } from '@/schedule/carePlan/requests'
import { fetchSchedule } from '@/schedule/events/actions'
import {
  getMedicationHowToTakeMethodsRequest,
  getMedicationSkipReasonRequest,
} from '@/schedule/events/requests'
import { getSelectedScheduleDate } from '@/schedule/events/selectors'
import { daysAround } from '@/schedule/events/windows'
import { getFavouriteLogTypesRequest, getLogTypesRequest } from '@/tracking/log/requests'
import { fetchShownRecord } from './openRecords'

/** The answers that `withoutAnswers` drops, and those that are only replaced. */
function* fetchAnswers(): Steps {
  yield* put(getMedicationSkipReasonRequest())
  // The doses of the schedule are described in these words.
  yield* sendAndWait(getMedicationHowToTakeMethodsRequest({ isWaitedFor: true }))
  const day = yield* select(getSelectedScheduleDate)
  yield* put(fetchSchedule({ ...daysAround(day), isWaitedFor: false }))
  yield* put(getAllMedicationsRequest())
  yield* put(getAllAppointmentsRequest(allAppointmentsWindow(Date.now())))
  yield* put(getLogTypesRequest({ fetchLogs: true }))
  yield* put(getFavouriteLogTypesRequest({ logClass: 'SYMPTOMS' }))
  yield* put(getReportsRequest(yield* select(getReportPeriod)))
  yield* put(getAllQuestionnairesRequest())
  yield* put(getCancerTypesRequest({ isWaitedFor: false }))
  yield* put(getTopArticlesRequest())
  yield* put(getUserProjectsArticlesRequest())
  yield* put(updateCoursesPreviews())
  yield* loadFirstPage()
}

/** Nothing is dropped before the backend has shown that it would give it again. */
function* doesBackendAnswer(): Steps<boolean> {
  if (!(yield* select(getIsAuthenticated))) return false
  return !!(yield* sendAndWait(getUserProjectsRequest({ isWaitedFor: true })))
}

function* startAfresh(): Steps {
  if (!(yield* doesBackendAnswer())) return
  yield* put(startedAfresh())
  yield* fetchAnswers()
  yield* fetchShownRecord()
}

/** The screen may have broken on what the backend once answered. */
function* onRetry({ payload }: ActionOf<typeof brokenScreenRetried>): Steps {
  yield* whileSignedIn(startAfresh())
  payload.draw()
}

export function* freshStartSaga(): Steps {
  yield* onEvery(brokenScreenRetried, onRetry)
}
