import { createAction } from '@reduxjs/toolkit'

import { toInstant } from '@/core/time/instants'

const promptedNow = () => ({ payload: { date: toInstant(Date.now()) } })

/** The app came to the front. */
export const trackAppLaunch = createAction('TRACK_APP_LAUNCH')

export const setLastPromptDate = createAction('SET_LAST_PROMPT_DATE', promptedNow)
export const setIsAppReviewSubmitted = createAction<{ isAppReviewSubmitted: boolean }>(
  'SET_IS_APP_REVIEW_SUBMITTED',
)

export const setLastPromptDateCSAT = createAction('SET_LAST_PROMPT_DATE_CSAT', promptedNow)
export const setIsCSATModalSubmitted = createAction<{ isCSATModalSubmitted: boolean }>(
  'SET_IS_CSAT_MODAL_SUBMITTED',
)
/** The user is at the home screen: a good moment to ask how satisfied they are. */
export const triggerCSATModal = createAction('TRIGGER_CSAT_MODAL')
