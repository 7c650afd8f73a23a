import { createAction } from '@reduxjs/toolkit'

/** Both are sent by `behindSpinner` alone, which ends what it began. */
export const switchOnLoadingManually = createAction('SWITCH_ON_LOADING_MANUALLY')
export const switchOffLoadingManually = createAction('SWITCH_OFF_LOADING_MANUALLY')
export const clearActiveRequests = createAction('CLEAR_ACTIVE_REQUESTS')

/** Both are sent by `useRetry` alone: the requests between them are those of the notice. */
export const retryBegan = createAction<string>('RETRY_BEGAN')
export const retryWasSent = createAction('RETRY_WAS_SENT')
