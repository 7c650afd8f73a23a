import { createAction } from '@reduxjs/toolkit'

export const setCurrentTimezone = createAction<string | null>('SET_CURRENT_TIMEZONE')
export const setNewSuggestedTimezone = createAction<string>('SET_NEW_SUGGESTED_TIMEZONE')
export const setScheduleAdjusted = createAction<boolean>('SET_SCHEDULE_ADJUSTED')
export const setShouldUseSystemTimezone = createAction<boolean>('SET_SHOULD_USE_SYSTEM_TIMEZONE')
export const setShowScheduleReminder = createAction<boolean>('SET_SHOW_SCHEDULE_REMINDER')
export const setManualUpdate = createAction<boolean>('SET_TRACK_CHANGE')

/** The app is in front, and the phone may have travelled since it last looked. */
export const checkTimezone = createAction('CHECK_TIMEZONE')
