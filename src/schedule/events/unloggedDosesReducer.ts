import { createReducer } from '@reduxjs/toolkit'

import { isRefusal } from '@/core/requests/failure'
import { formatCalendarDate } from '@/core/time/dates'
import { initialState } from '../initialState'
import type { MyCareState } from '../types'
import { createMedicationEventRequest, logMedicationRequest } from './requests'
import { wasChangedElsewhere } from './wasChangedElsewhere'

function forget({ unloggedDoses }: MyCareState, id: string) {
  for (const [medicationId, doseId] of Object.entries(unloggedDoses))
    if (doseId === id) delete unloggedDoses[medicationId]
}

/** Remembers an as-needed dose that is in the plan although its log failed, or may be, for the next try. */
export const unloggedDosesReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(createMedicationEventRequest, ({ lostDoses }, { payload }) => {
      delete lostDoses[payload.medicationId]
    })
    .addCase(createMedicationEventRequest.failed, ({ lostDoses }, failure) => {
      const { medicationId, date } = failure.payload
      if (!isRefusal(failure.status)) lostDoses[medicationId] = formatCalendarDate(date)
    })
    .addCase(logMedicationRequest.failed, (state, failure) => {
      const { madeFor, medicationEventId } = failure.payload
      if (wasChangedElsewhere(failure)) forget(state, medicationEventId)
      else if (madeFor) state.unloggedDoses[madeFor] = medicationEventId
    })
    .addCase(logMedicationRequest.succeeded, (state, { payload }) =>
      forget(state, payload.medicationEventId),
    ),
)
