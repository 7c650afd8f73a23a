import { createAction } from '@reduxjs/toolkit'

/** The app came to the front: it was opened, or returned to. */
export const appBecameActive = createAction<{ isOpening: boolean } | undefined>('APP_BECAME_ACTIVE')
export const appWentToBackground = createAction('APP_WENT_TO_BACKGROUND')

/** The user tries a screen again that could not be drawn; `draw` draws it anew. */
export const brokenScreenRetried = createAction<{ draw: () => void }>('BROKEN_SCREEN_RETRIED')
/** The app drops all that the backend can send again, before it fetches it. */
export const startedAfresh = createAction('STARTED_AFRESH')
