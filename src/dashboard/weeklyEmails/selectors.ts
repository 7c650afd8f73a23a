import { getWeeklyEmailConsent } from '@/accounts/user/selectors'
import type { WithUser } from '@/accounts/user/types'
import type { DateLike } from '@/core/time/dates'
import { elapsed } from '@/core/time/elapsed'
import type { WithDashboard } from '../types'

const LAST_DAY_OF_OFFER = 5

export const getDateFirstSeenWeeklyEmails = ({ dashboard }: WithDashboard) =>
  dashboard.dateFirstSeenWeeklyEmails
const getWeeklyEmailsCardPressed = ({ dashboard }: WithDashboard) =>
  dashboard.weeklyEmailsCardPressed

export const getAreWeeklyEmailsOffered = (now: DateLike) => (state: WithDashboard & WithUser) => {
  const firstSeen = getDateFirstSeenWeeklyEmails(state)
  if (!firstSeen || getWeeklyEmailsCardPressed(state) || getWeeklyEmailConsent(state)) return false
  return elapsed('day', firstSeen, now) <= LAST_DAY_OF_OFFER
}
