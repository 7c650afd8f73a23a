import type { ActionReducerMapBuilder } from '@reduxjs/toolkit'

import * as actions from './actions'
import * as drafts from './drafts'
import type { LogState } from './state'
import { submitLogTemperatureRequest } from './submitRequests'

const TEMPERATURE_STEP = 0.1

function change<Draft extends object>(draft: Draft, field: drafts.FieldChange<Draft>) {
  Object.assign(draft, { [field.fieldName]: field.fieldValue })
}

function moveTemperature({ logTemperature }: LogState, step: number) {
  logTemperature.value = ((Number(logTemperature.value) || 0) + step).toFixed(1)
}

/** The entry in progress of each kind of log. */
export const addDraftCases = (builder: ActionReducerMapBuilder<LogState>) =>
  builder
    .addCase(actions.setSelectedLogSymptom, (state, { payload }) => {
      Object.assign(state.logSymptom, payload)
    })
    .addCase(actions.resetLogSymptom, (state) => {
      state.logSymptom = drafts.newSymptomDraft()
    })
    .addCase(actions.setSelectedActivity, (state, { payload: { id, title } }) => {
      state.selectedActivity = { ...drafts.newActivityDraft(), id, title }
    })
    .addCase(actions.setActivityData, (state, { payload }) =>
      change(state.selectedActivity, payload),
    )
    .addCase(actions.incrementActivityData, ({ selectedActivity }, { payload: { fieldName } }) => {
      selectedActivity[fieldName] = (Number(selectedActivity[fieldName]) || 0) + 1
    })
    .addCase(actions.decrementActivityData, ({ selectedActivity }, { payload: { fieldName } }) => {
      selectedActivity[fieldName] = Math.max((Number(selectedActivity[fieldName]) || 0) - 1, 0)
    })
    .addCase(actions.setTemperatureData, (state, { payload }) =>
      change(state.logTemperature, payload),
    )
    .addCase(actions.incrementTemperatureValue, (state) => moveTemperature(state, TEMPERATURE_STEP))
    .addCase(actions.decrementTemperatureValue, (state) =>
      moveTemperature(state, -TEMPERATURE_STEP),
    )
    .addCase(submitLogTemperatureRequest.succeeded, (state) => {
      state.logTemperature = drafts.newTemperatureDraft()
    })
