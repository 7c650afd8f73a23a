import { createSelector } from '@reduxjs/toolkit'

import { formatCalendarDate } from '@/core/time/dates'
import { getShowHint } from '../carePlan/selectors'
import { isMedicationItem, isOpenDose } from '../events/kinds'
import { wasDueBeforeEntry } from '../events/missed'
import { getActiveScheduleEvents, getScheduleEvents } from '../events/selectors'
import type { WithMyCare } from '../types'

/** The days with a dose that is neither taken nor skipped, though its medicine was known by then. */
export const getMissedMedicationDates = createSelector([getScheduleEvents], (events) => {
  const missed = events
    .filter(isMedicationItem)
    .filter((dose) => isOpenDose(dose) && !wasDueBeforeEntry(dose))
  return new Set(missed.map(({ date }) => formatCalendarDate(date)))
})

export const getIsHintDue = (state: WithMyCare) =>
  getShowHint(state) && getActiveScheduleEvents(state).length === 0
