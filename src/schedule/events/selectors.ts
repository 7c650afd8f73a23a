import { createSelector } from '@reduxjs/toolkit'

import { formatCalendarDate } from '@/core/time/dates'
import type { CalendarDate, DateLike } from '@/core/time/dates'
import { getCurrentDate } from '../calendar/selectors'
import type { WithCalendar } from '../calendar/types'
import type { WithMyCare } from '../types'
import { filterScheduleEvents } from './dayFilter'
import { isAppointmentItem, isMedicationItem, isQuestionnaireItem } from './kinds'
import { sortScheduleEventsByTimestamp } from './order'
import type { ScheduleEvent } from './types'
import { isAmong } from './windows'

export const getScheduleEvents = ({ myCare }: WithMyCare) => myCare.schedule.events
/** The day on show. */
export const getSelectedScheduleDate = ({ myCare }: WithMyCare) => myCare.schedule.selectedDate
/** The day to which new entries belong: today, until the user chooses another. */
export const getChosenScheduleDate = (state: WithMyCare & WithCalendar) =>
  state.myCare.schedule.isOnlyShown ? getCurrentDate(state) : getSelectedScheduleDate(state)
/** The day of these doses, unless its list is on show. */
export const getDayOutOfSight = (doseIds: string[]) => (state: WithMyCare) => {
  const doses = getScheduleEvents(state).filter(isMedicationItem)
  const dose = doses.find(({ medicationEventId }) => doseIds.includes(medicationEventId))
  const day = dose && formatCalendarDate(dose.timestamp)
  return day === getSelectedScheduleDate(state) ? undefined : day
}
/** Whether the list shows its own spinner, as after a pull on it. */
export const getIsScheduleLoading = ({ myCare }: WithMyCare) => myCare.schedule.loading
/** Whether an answer is long in coming that may change what is shown of a day. */
export const getIsUpdateSlow =
  (day: CalendarDate) =>
  ({ myCare: { scheduleRuns } }: WithMyCare) =>
    scheduleRuns.slow.some(
      (fetch) => isAmong(fetch, day) && fetch.run > (scheduleRuns.shown[day] ?? 0),
    )
/** The days of which the app knows what this fetch has brought. */
export const getDaysToldBy =
  (run?: number) =>
  ({ myCare: { scheduleRuns } }: WithMyCare) =>
    Object.keys(scheduleRuns.shown).filter((day) => scheduleRuns.shown[day] === run)
/** Whether an answer has told what the selected day holds. */
export const getIsSelectedDayKnown = ({ myCare: { schedule, scheduleRuns } }: WithMyCare) =>
  !!scheduleRuns.shown[schedule.selectedDate]
export const getLatestScheduleRun = ({ myCare }: WithMyCare) => myCare.scheduleRuns.latest
export const getEventsBeingLogged = ({ myCare }: WithMyCare) => myCare.eventsBeingLogged
export const getLogMedication = ({ myCare }: WithMyCare) => myCare.logMedication
export const getLogMedicationGroup = ({ myCare }: WithMyCare) => myCare.logMedicationGroup
export const getLogAppointmentData = ({ myCare }: WithMyCare) => myCare.logAppointment
export const getMedicationHowToTakeMethods = ({ myCare }: WithMyCare) =>
  myCare.medicationHowToTakeMethods
export const getMedicationSkipReasons = ({ myCare }: WithMyCare) => myCare.medicationSkipReason
export const getTzChangeMissedMedications = ({ myCare }: WithMyCare) =>
  myCare.tzChangeMissedMedications

// These read the clock when their inputs change: time alone changes none of them.

export const getActiveEventsForSchedule = createSelector(
  [getScheduleEvents, getSelectedScheduleDate],
  (events, day) => {
    const { filteredData, currentQuestionnaires } = filterScheduleEvents(events, day, new Date())
    return {
      scheduleData: sortScheduleEventsByTimestamp(filteredData),
      currentQuestionnaires: sortScheduleEventsByTimestamp(currentQuestionnaires),
    }
  },
)

function allItemsOf(events: ScheduleEvent[], day: DateLike) {
  const { filteredData, currentQuestionnaires } = filterScheduleEvents(events, day, new Date())
  return sortScheduleEventsByTimestamp([...filteredData, ...currentQuestionnaires])
}

export const getActiveScheduleEvents = createSelector(
  [getScheduleEvents, getSelectedScheduleDate],
  allItemsOf,
)

const getActiveScheduleEventsToday = createSelector([getScheduleEvents], (events) =>
  allItemsOf(events, Date.now()),
)

function isOverdue(item: ScheduleEvent, now: number) {
  if (isQuestionnaireItem(item)) return !item.isCompleted && item.timestamp < now
  return (
    item.status === 'SCHEDULED' &&
    Date.parse(isAppointmentItem(item) ? item.startDate : item.date) < now
  )
}

/** How many of today's items are overdue by now, and what the tab's badge shows for them. */
export const getScheduleBadge = createSelector(
  [getActiveScheduleEventsToday, (_: WithMyCare, now: number) => now],
  (items, now) => {
    const value = items.filter((item) => isOverdue(item, now)).length
    return { value, formatted: value > 999 ? `${String(value)[0]}k+` : String(value) }
  },
)
