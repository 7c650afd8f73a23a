import { createAction } from '@reduxjs/toolkit'

/** The user has logged a low feeling, and has left the notice that follows it. */
export const strugglingNoticeLeft = createAction('STRUGGLING_NOTICE_LEFT')
