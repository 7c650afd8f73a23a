import { createSelector } from '@reduxjs/toolkit'

import { getItemToAddType, selectMedicationToAddData } from '../../carePlan/selectors'
import type { WithMyCare } from '../../types'
import { summaryOf } from './summary'

export const selectMedicationToAddSummary = createSelector([selectMedicationToAddData], summaryOf)

export const getIsAddingAsRequired = (state: WithMyCare) =>
  getItemToAddType(state) === 'asRequiredMedication'
