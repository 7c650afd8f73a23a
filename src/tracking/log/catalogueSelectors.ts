import { createSelector } from '@reduxjs/toolkit'

import type { WithLog } from './state'
import type { StepsLogTypeIds } from './steps'
import type { LogType } from './types'

const NO_IDS: StepsLogTypeIds = {}

export const getSymptoms = ({ log }: WithLog) => log.logs.symptoms
export const getActivitiesTypes = ({ log }: WithLog) => log.logs.activityList
export const getStepsLogTypeIds = ({ log }: WithLog) => log.steps.logTypeIds ?? NO_IDS
export const getManualStepsLogTypeId = (state: WithLog) => getStepsLogTypeIds(state).manual

export const getSymptomsMap = createSelector(
  [getSymptoms],
  (symptoms): Partial<Record<string, LogType>> =>
    Object.fromEntries(symptoms.map((symptom) => [symptom.identifier, symptom])),
)

const among = (symptoms: LogType[], identifiers: string[]) =>
  symptoms.filter(({ identifier }) => identifiers.includes(identifier))

export const getFavouriteSymptomsIds = ({ log }: WithLog) => log.logs.favourite.symptoms
export const getFavouriteSymptoms = createSelector([getSymptoms, getFavouriteSymptomsIds], among)
export const getNonFavouriteSymptoms = createSelector(
  [getSymptoms, getFavouriteSymptomsIds],
  (symptoms, favourites) => symptoms.filter(({ identifier }) => !favourites.includes(identifier)),
)

export const getProgramPrioritySymptomsIds = ({ log }: WithLog) => log.logs.programPriority.symptoms
export const getProgramPrioritySymptoms = createSelector(
  [getSymptoms, getProgramPrioritySymptomsIds],
  among,
)

export const getRecentSymptoms = ({ log }: WithLog) => log.recentTypes.symptoms
export const getRecentActivityList = ({ log }: WithLog) => log.recentTypes.activityList

export const isSearching = ({ log }: WithLog) => log.searchSymptom.isSearching
export const getSearchSymptomQuery = ({ log }: WithLog) => log.searchSymptom.searchQuery
export const getSearchSymptomResults = ({ log }: WithLog) => log.searchSymptom.searchResults

export const isActivitySearchingActive = ({ log }: WithLog) => log.searchActivity.isSearching
export const getSearchActivityQuery = ({ log }: WithLog) => log.searchActivity.searchQuery
export const getSearchActivityResults = ({ log }: WithLog) => log.searchActivity.searchResults
