import { createSelector } from '@reduxjs/toolkit'

import {
  getFitBitPermissionState,
  getNativeHealthKitPermissionState,
} from '@/core/permissions/selectors'
import {
  getAllSteps,
  getAreStepsKnown,
  getFitbitSteps,
  getManualSteps,
  getPlatformServiceSteps,
} from '../log/selectors'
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
    getAreStepsKnown,
  ],
  (phoneAccess, fitbitAccess, phone, fitbit, manual, all, areKnown): ShownSteps => {
    const shown = (steps: number) => (areKnown ? steps : undefined)
    const hasFitbit = fitbitAccess === 'GRANTED'
    if (phoneAccess === 'GRANTED' && (!hasFitbit || phone > fitbit)) {
      return { steps: shown(phone + manual), provider: nativeHealthKitDisplayName }
    }
    if (hasFitbit) return { steps: shown(fitbit + manual), provider: fitBitDisplayName }
    return { steps: shown(all) }
  },
)
