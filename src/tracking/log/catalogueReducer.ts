import { original } from '@reduxjs/toolkit'
import type { ActionReducerMapBuilder } from '@reduxjs/toolkit'

import * as actions from './actions'
import { filterLogByClass } from './lists'
import {
  getLogTypesRequest,
  getRecentActivityListRequest,
  getRecentSymptomsListRequest,
} from './requests'
import { NO_SEARCH } from './state'
import type { LogState, Search } from './state'
import { filterActivities, findStepsLogTypeIds, getLogTypeIdsBlackList } from './steps'
import type { LogType } from './types'

function keepTypes({ logs }: LogState, types: LogType[]) {
  logs.feeling = filterLogByClass(types, 'FEELING')[0] ?? {}
  logs.symptoms = filterLogByClass(types, 'SYMPTOMS')
  logs.activityList = filterActivities(types, getLogTypeIdsBlackList(findStepsLogTypeIds(types)))
}

// It runs at every letter: the types are read as they are stored, without a draft for each.
const search = (types: LogType[], searchQuery: string): Search => ({
  searchQuery,
  isSearching: searchQuery !== '',
  searchResults: (original(types) ?? types).filter(({ name }) =>
    name.toUpperCase().includes(searchQuery.toUpperCase()),
  ),
})

/** What can be logged, and the user's ways to it: recent types, favourites and searches. */
export const addCatalogueCases = (builder: ActionReducerMapBuilder<LogState>) =>
  builder
    .addCase(getLogTypesRequest.succeeded, (state, { response }) => {
      state.steps.logTypeIds = findStepsLogTypeIds(response.data)
      keepTypes(state, response.data)
    })
    .addCase(getLogTypesRequest.failed, (state) => keepTypes(state, []))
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
      state.searchSymptom = search(state.logs.symptoms, payload.searchQuery)
    })
    .addCase(actions.resetSearchSymptomQuery, (state) => {
      state.searchSymptom = NO_SEARCH
    })
    .addCase(actions.setSearchActivityQuery, (state, { payload }) => {
      state.searchActivity = search(state.logs.activityList, payload.searchQuery)
    })
    .addCase(actions.resetSearchActivityQuery, (state) => {
      state.searchActivity = NO_SEARCH
    })
