import { trackEvent } from '@/core/analytics/trackEvent'
import { onEvery } from '@/core/effects/listeners'
import { call, put, select } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { crashReporting } from '@/platform/crashReporting'
import { checkReportsSummaryNotification, setIsReportsSummaryNotificationVisible } from './actions'
import type { ReportDose } from './answers'
import { getRequestedDay } from './daily/selectors'
import { getIsSummaryNoticeDue } from './notice/selectors'
import { getDailyReportsRequest, sendPersonalReportRequest } from './requests'

function* onCheckReportsSummaryNotification(): Steps {
  const isDue = yield* select((state: Parameters<typeof getIsSummaryNoticeDue>[0]) =>
    getIsSummaryNoticeDue(state, Date.now()),
  )
  if (isDue) yield* put(setIsReportsSummaryNotificationVisible(true))
}

function warnIfNameless({ displayMedication }: ReportDose) {
  if (displayMedication) return
  crashReporting.captureException(new Error('displayMedication was empty!'), {
    level: 'warning',
    tags: { action: 'getDailyReportsSuccess' },
  })
}

function* onGetDailyReportsSuccess({
  payload: { date, redirect },
  response,
}: ActionOf<typeof getDailyReportsRequest.succeeded>): Steps {
  if (date !== (yield* select(getRequestedDay))) return
  response.data.medicationEvents.forEach(warnIfNameless)
  if (redirect) yield* call(() => globalNavigate(redirect))
}

export function* reportsSaga(): Steps {
  yield* onEvery(checkReportsSummaryNotification, onCheckReportsSummaryNotification)
  yield* onEvery(getDailyReportsRequest.succeeded, onGetDailyReportsSuccess)
  yield* onEvery(sendPersonalReportRequest.succeeded, () =>
    trackEvent('sendAppointmentSummaryReport'),
  )
}
