import { createAction } from '@reduxjs/toolkit'

/** The one sign-out of the whole app; the slices of the user reset themselves on it. */
export const logUserOut = createAction('LOG_USER_OUT')

/** A sign-out by the user's own wish; `logUserOut` follows. Every other sign-out is forced. */
export const userAskedToSignOut = createAction('USER_ASKED_TO_SIGN_OUT')

/** Somebody other than the phone's last user has signed in: what outlives a sign-out resets on it. */
export const anotherUserSignedIn = createAction('ANOTHER_USER_SIGNED_IN')
