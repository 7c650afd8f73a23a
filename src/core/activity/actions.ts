import { createAction } from '@reduxjs/toolkit'

/** The app came to the front: it was opened, or returned to. */
export const appBecameActive = createAction<{ isOpening: boolean } | undefined>('APP_BECAME_ACTIVE')
export const appWentToBackground = createAction('APP_WENT_TO_BACKGROUND')
