import { createSelector } from '@reduxjs/toolkit'

import { getSelectedWeightUnit } from '@/accounts/user/selectors'
import { getWeightLabel } from '@/tracking/vitalSigns/weight/conversion'
import { getWeightReportData } from '../../selectors'

export const getAverageWeightLabel = createSelector(
  [getWeightReportData, getSelectedWeightUnit],
  ({ average, averageUnit }, unit) =>
    average === null ? undefined : getWeightLabel(average, averageUnit, unit.id),
)
