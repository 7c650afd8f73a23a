import { createAction } from '@reduxjs/toolkit'

import { toInstant } from '@/core/time/instants'

/** Asks for the page that the content screen is to show. */
export const getContent = createAction<{ contentLink: string }>('GET_CONTENT')
/** The content screen has closed. */
export const clearContent = createAction('CLEAR_CONTENT')

export const getKQVTVideoLink = createAction('GET_KQVT_VIDEO_LINK')
export const setKQVTVideoLink = createAction<string>('SET_KQVT_VIDEO_LINK')
export const setKQVTVideoComponentSeenFirstTime = createAction(
  'SET_KQVT_VIDEO_COMPONENT_SEEN_FIRST_TIME',
  () => ({ payload: toInstant(Date.now()) }),
)
