import { isAnyOf } from '@reduxjs/toolkit'

import { onEvery } from '@/core/effects/listeners'
import { select, takeFirst } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { behindSpinner } from '@/core/loading/behindSpinner'
import { globalIsAt } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { endOfRun } from '@/core/requests/runs'
import { logUserOut } from '@/core/signIn/actions'
import { formatDayOfYear } from '@/core/time/formats'
import { I18n } from '@/i18n/I18n'
import { ShowToast } from '@/ui/toast/showToast'
import { shieldScreen } from '@/ui/touch/hastyPresses'
import { showDay } from '../calendar/effects'
import { logMedicationBulkRequest, logMedicationRequest } from './requests'
import { getDayOutOfSight } from './selectors'

const isLogged = isAnyOf(logMedicationRequest.succeeded, logMedicationBulkRequest.succeeded)

/**
 * A reminder opens last evening's dose over today's list, which holds tonight's: that would pass for the
 * one that was logged, or be logged in its place. So the log is confirmed, or its day shown if it failed.
 */
function* followOutOfSight(ids: string[], end: ReturnType<typeof endOfRun>): Steps {
  const day = yield* select(getDayOutOfSight(ids))
  if (!day) return
  const ending = yield* behindSpinner(takeFirst(end, logUserOut))
  if (logUserOut.match(ending)) return
  if (isLogged(ending)) {
    const date = formatDayOfYear(day)
    ShowToast('SUCCESS_CUSTOM', I18n.t('app.mycare.schedule.header.previous', { date }))
    return
  }
  if (!globalIsAt(Route.DailySchedule)) return
  shieldScreen()
  yield* showDay(day)
}

export function* outOfSightSaga(): Steps {
  yield* onEvery(logMedicationRequest, ({ payload }) =>
    followOutOfSight([payload.medicationEventId], endOfRun(logMedicationRequest, payload)),
  )
  yield* onEvery(logMedicationBulkRequest, ({ payload }) =>
    followOutOfSight(
      payload.medicationEvents.map((dose) => dose.medicationEventId),
      endOfRun(logMedicationBulkRequest, payload),
    ),
  )
}
