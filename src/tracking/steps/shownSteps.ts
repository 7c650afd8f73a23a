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
import { fitBitDisplayName, nativeHealthKitDisplayName } from './providerNames'

/** The selected day's steps, with the connected source that counted the most, if any is connected. */
export const getShownSteps = createSelector(
  [
    getNativeHealthKitPermissionState,
    getFitBitPermissionState,
    getPlatformServiceSteps,
    getFitbitSteps,
    getManualSteps,
    getAllSteps,
  ],
  (phoneAccess, fitbitAccess, phone, fitbit, manual, all): { steps: number; provider?: string } => {
    const hasFitbit = fitbitAccess === 'GRANTED'
    if (phoneAccess === 'GRANTED' && (!hasFitbit || phone > fitbit)) {
      return { steps: phone + manual, provider: nativeHealthKitDisplayName }
    }
    return hasFitbit ? { steps: fitbit + manual, provider: fitBitDisplayName } : { steps: all }
  },
)
