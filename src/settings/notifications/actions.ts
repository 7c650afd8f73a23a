import { createAction } from '@reduxjs/toolkit'

import type { getCurrentSignIn } from '@/accounts/authentication/selectors'

export type EmailConsent = 'weeklyEmailConsent' | 'marketingConsent'

export const togglePushNotifications = createAction('TOGGLE_PUSH_NOTIFICATIONS')

export const changeEmailConsent = createAction<{
  /** Under which it was chosen: it may wait for its turn beyond a sign-out. */
  signIn: ReturnType<typeof getCurrentSignIn>
  consent: EmailConsent
  isGiven: boolean
  /** The account has taken the change, or will not. */
  onEnd: () => void
}>('CHANGE_EMAIL_CONSENT')
