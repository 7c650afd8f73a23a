import { original } from '@reduxjs/toolkit'
import type { ActionReducerMapBuilder } from '@reduxjs/toolkit'

import { contains } from '@/core/searching/contains'
import * as actions from './actions'
import { filterLogByClass } from './lists'
import {
  getLogTypesRequest,
  getRecentActivityListRequest,
  getRecentSymptomsListRequest,
} from './requests'
import { NO_SEARCH } from './state'
import type { LogState, Search } from './state'
import { activityTypesOf, findStepsLogTypeIds } from './steps'
import type { LogType } from './types'

function keepTypes(state: LogState, types: LogType[]) {
  const { logs, searchSymptom, searchActivity } = state
  state.steps.logTypeIds = findStepsLogTypeIds(types)
  logs.symptoms = filterLogByClass(types, 'SYMPTOMS')
  logs.activityList = activityTypesOf(types)
  // The user may have typed before the types came.
  if (searchSymptom.isSearching)
    state.searchSymptom = search(logs.symptoms, searchSymptom.searchQuery)
  if (searchActivity.isSearching)
    state.searchActivity = search(logs.activityList, searchActivity.searchQuery)
}

const search = (types: LogType[], searchQuery: string): Search => ({
  searchQuery,
  isSearching: searchQuery !== '',
  searchResults: types.filter(({ name }) => contains(name, searchQuery)),
})

// A search runs at every letter: it reads the types as they are stored, without a draft for each.
const stored = (types: LogType[]) => original(types) ?? types

/** What can be logged, and the user's ways to it: recent types, favourites and searches. */
export const addCatalogueCases = (builder: ActionReducerMapBuilder<LogState>) =>
  builder
    .addCase(getLogTypesRequest.succeeded, (state, { response }) => keepTypes(state, response.data))
    .addCase(getRecentSymptomsListRequest.succeeded, (state, { response }) => {
      state.recentTypes.symptoms = response.data
    })
    .addCase(getRecentActivityListRequest.succeeded, (state, { response }) => {
      state.recentTypes.activityList = response.data
    })
    .addCase(actions.setFavouriteSymptomsIds, (state, { payload }) => {
      state.logs.favourite.symptoms = payload
    })
    .addCase(actions.setProgramPrioritySymptomsIds, (state, { payload }) => {
      state.logs.programPriority.symptoms = payload
    })
    .addCase(actions.setSearchSymptomQuery, (state, { payload }) => {
      state.searchSymptom = search(stored(state.logs.symptoms), payload.searchQuery)
    })
    .addCase(actions.resetSearchSymptomQuery, (state) => {
      state.searchSymptom = NO_SEARCH
    })
    .addCase(actions.setSearchActivityQuery, (state, { payload }) => {
      state.searchActivity = search(stored(state.logs.activityList), payload.searchQuery)
    })
    .addCase(actions.resetSearchActivityQuery, (state) => {
      state.searchActivity = NO_SEARCH
    })
