import { createAction } from '@reduxjs/toolkit'

/** Each switch-on needs a switch-off of its own. */
export const switchOnLoadingManually = createAction('SWITCH_ON_LOADING_MANUALLY')
export const switchOffLoadingManually = createAction('SWITCH_OFF_LOADING_MANUALLY')
export const clearActiveRequests = createAction('CLEAR_ACTIVE_REQUESTS')
