import { appBecameActive } from '@/core/activity/actions'
import { onEvery } from '@/core/effects/listeners'
import { put, select } from '@/core/effects/steps'
import type { ActionOf, Steps } from '@/core/effects/steps'
import { IN_BACKGROUND } from '@/core/requests/steering'
import { allAppointmentsWindow } from './appointmentWindows'
import { getAllAppointmentsRequest, getAllMedicationsRequest } from './requests'
import { getAddAppointmentData, getMedicationData } from './selectors'

/** Another phone may have changed what stands in an open form. */
function* refreshOpenedRecord({ payload }: ActionOf<typeof appBecameActive>): Steps {
  if (payload?.isOpening) return
  if ((yield* select(getMedicationData)).medicationId)
    yield* put(getAllMedicationsRequest(IN_BACKGROUND))
  if ((yield* select(getAddAppointmentData)).appointmentId)
    yield* put(
      getAllAppointmentsRequest({ ...allAppointmentsWindow(Date.now()), ...IN_BACKGROUND }),
    )
}

export function* openedRecordSaga(): Steps {
  yield* onEvery(appBecameActive, refreshOpenedRecord)
}
