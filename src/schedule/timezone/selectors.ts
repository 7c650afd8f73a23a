import { createSelector } from '@reduxjs/toolkit'

import type { WithUser } from '@/accounts/user/types'
import { haveSameClocks } from '@/core/time/zones'
import { getTimezone } from '@/platform/device'
import type { WithTimezone } from './types'

export const getCurrentTimezone = ({ timezone }: WithTimezone) => timezone.currentTimezone
/** The home zone, or the phone's as long as there is none. */
export const getHomeOrPhoneTimezone = (state: WithTimezone) =>
  getCurrentTimezone(state) ?? getTimezone()
/** The zone of which the backend last said that the account is in it. */
export const getAccountTimezone = ({ user }: WithUser) => user.timezone || getTimezone()
export const getNewSuggestedTimezone = ({ timezone }: WithTimezone) => timezone.newSuggestedTimezone
export const getShouldUseSystemTimezone = ({ timezone }: WithTimezone) =>
  timezone.useSystemTimezone ?? true
export const getManualUpdate = ({ timezone }: WithTimezone) => timezone.manualUpdate
export const getScheduleAdjusted = ({ timezone }: WithTimezone) => timezone.scheduleAdjusted
/** The user has asked for the doses to move to the home zone's clock times, and they have not. */
export const getIsAdjustmentOwed = ({ timezone }: WithTimezone) =>
  timezone.isAdjustmentOwed && !timezone.isAdjusting
/** Whether the doses are where the user wants them while the phone is in its present zone. */
export const getIsSettledHere = createSelector(
  [getNewSuggestedTimezone, getCurrentTimezone, getIsAdjustmentOwed],
  (here, home, isAdjustmentOwed) =>
    !!here && !!home && haveSameClocks(here, home, Date.now()) && !isAdjustmentOwed,
)
