import { createSelector } from '@reduxjs/toolkit'

import { formatCalendarDate } from '@/core/time/dates'
import { getShowHint } from '../carePlan/selectors'
import { isMedicationItem, isOpenDose } from '../events/kinds'
import { getActiveScheduleEvents, getScheduleEvents } from '../events/selectors'
import type { WithMyCare } from '../types'

/** The days with a dose that is neither taken nor skipped. */
export const getMissedMedicationDates = createSelector([getScheduleEvents], (events) => {
  const open = events.filter(isMedicationItem).filter(isOpenDose)
  return new Set(open.map(({ date }) => formatCalendarDate(date)))
})

export const getIsHintDue = (state: WithMyCare) =>
  getShowHint(state) && getActiveScheduleEvents(state).length === 0
