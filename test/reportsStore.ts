import type { UnknownAction } from '@reduxjs/toolkit'

import { createStore } from '@/app/createStore'
import { stateRestored } from '@/core/storedState/actions'
import { emptyPeriodAnswer } from '@/reports/answers'
import type { PeriodAnswer } from '@/reports/answers'
import { getReportsRequest } from '@/reports/requests'
import { getReportPeriod } from '@/reports/selectors'
import { symptomTypes } from '@backend/tracking/symptomTypes'
import { responseWith } from './fakeHttp'

/** The state of a user who knows the stand-in's symptoms, once a period's report has arrived. */
export function stateWithReport(
  answer: Partial<PeriodAnswer>,
  user: object = {},
  next?: UnknownAction,
) {
  const store = createStore()
  store.dispatch(stateRestored({ user: { ...user }, log: { logs: { symptoms: symptomTypes } } }))
  store.dispatch(
    getReportsRequest.succeeded({
      payload: getReportPeriod(store.getState()),
      response: responseWith({ ...emptyPeriodAnswer, ...answer }),
    }),
  )
  if (next) store.dispatch(next)
  return store.getState()
}
