import { createSelector } from '@reduxjs/toolkit'

import {
  getFitBitPermissionState,
  getNativeHealthKitPermissionState,
} from '@/core/permissions/selectors'
import {
  getAllSteps,
  getFitbitSteps,
  getManualSteps,
  getPlatformServiceSteps,
} from '../log/selectors'
import { addSteps } from '../log/steps'
import { fitBitDisplayName, nativeHealthKitDisplayName } from './providerNames'

type ShownSteps = { steps?: number; provider?: string }

/** The selected day's steps, unless they are unknown, with the connected source that counted the most, if any is connected. */
export const getShownSteps = createSelector(
  [
    getNativeHealthKitPermissionState,
    getFitBitPermissionState,
    getPlatformServiceSteps,
    getFitbitSteps,
    getManualSteps,
    getAllSteps,
  ],
  (phoneAccess, fitbitAccess, phone, fitbit, manual, all): ShownSteps => {
    const hasFitbit = fitbitAccess === 'GRANTED'
    if (phoneAccess === 'GRANTED' && (!hasFitbit || (phone ?? 0) > (fitbit ?? 0))) {
      return { steps: addSteps(phone, manual), provider: nativeHealthKitDisplayName }
    }
    if (hasFitbit) return { steps: addSteps(fitbit, manual), provider: fitBitDisplayName }
    return { steps: all }
  },
)
