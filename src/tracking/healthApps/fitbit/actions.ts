import { createAction } from '@reduxjs/toolkit'

/** Sends the user to Fitbit's page of consent. */
export const authorizeFitBit = createAction('OPEN_FIT_BIT_AUTHORISATION')
/** Any link that opened the app: it may be the way back from that page. */
export const fitbitLinkOpened = createAction<{ link: string }>('FIT_BIT_LINK_OPENED')
