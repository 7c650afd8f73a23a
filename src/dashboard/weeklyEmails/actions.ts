import { createAction } from '@reduxjs/toolkit'

import type { Instant } from '@/core/time/instants'

export const setDateFirstSeenWeeklyEmails = createAction<Instant>(
  'SET_DATE_FIRST_SEEN_WEEKLY_EMAILS',
)
export const setWeeklyEmailsCardPressed = createAction('SET_WEEKLY_EMAILS_CARD_PRESSED')
