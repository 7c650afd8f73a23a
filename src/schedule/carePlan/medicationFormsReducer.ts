import { createReducer } from '@reduxjs/toolkit'

import { isOvertaken } from '@/core/requests/runs'
import { formatCalendarDate } from '@/core/time/dates'
import { initialState } from '../initialState'
import type { MyCareState } from '../types'
import {
  clearMedicationToAddData,
  resetSearchMedicationQuery,
  setEditMedication,
  setMedicationToAddData,
  setSearchMedicationQuery,
  setSelectedMedication,
} from './actions'
import { parseMedicationData } from './parseMedicationData'
import { getAllMedicationsRequest, searchMedicationRequest } from './requests'
import type { MedicationFormValues } from './types'

function startOf(cycleId: string | null, { cycles }: MedicationFormValues) {
  const cycle = cycles.find((one) => one.cycleId === cycleId)
  return cycle && formatCalendarDate(cycle.startDate)
}

/** The cycle that is being moved keeps to its medication, until a day is chosen for it. */
function followCycle({ medication, cycleData }: MyCareState, newer: MedicationFormValues) {
  const known = startOf(cycleData.cycleId, medication)
  if (cycleData.startDate === known)
    cycleData.startDate = startOf(cycleData.cycleId, newer) ?? known
}

/** The medication form, the wizard and the search that leads into it. */
export const medicationFormsReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setSelectedMedication, (state, { payload }) => {
      state.medication = parseMedicationData(payload)
    })
    .addCase(setEditMedication, (state, { payload }) => {
      state.medication = parseMedicationData(payload.medication)
    })
    .addCase(getAllMedicationsRequest.succeeded, (state, answer) => {
      const { medicationId } = state.medication
      const opened = answer.response.data.find((one) => one.medicationId === medicationId)
      if (!opened || isOvertaken(answer)) return
      const newer = parseMedicationData(opened)
      followCycle(state, newer)
      state.medication = newer
    })
    .addCase(setMedicationToAddData, (state, { payload }) => {
      Object.assign(state.medicationToAdd, payload)
    })
    .addCase(clearMedicationToAddData, (state) => {
      state.medicationToAdd = initialState.medicationToAdd
    })
    .addCase(setSearchMedicationQuery, ({ searchMedication }, { payload }) => {
      searchMedication.searchQuery = payload.searchQuery
    })
    .addCase(resetSearchMedicationQuery, (state) => {
      state.searchMedication = initialState.searchMedication
    })
    // Only an answer for the text that stands in the field counts.
    .addCase(
      searchMedicationRequest.succeeded,
      ({ searchMedication: search }, { payload, response }) => {
        if (payload.searchQuery === search.searchQuery) search.searchResults = response.data
      },
    )
    .addCase(searchMedicationRequest.failed, ({ searchMedication: search }, { payload }) => {
      if (payload.searchQuery === search.searchQuery) search.searchResults = []
    }),
)
