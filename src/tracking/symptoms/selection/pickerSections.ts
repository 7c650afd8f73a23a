import { createSelector } from '@reduxjs/toolkit'

import type { TranslationKey } from '@/i18n/types'
import * as catalogue from '../../log/catalogueSelectors'
import type { LogType } from '../../log/types'

export type PickerSection = {
  /** The last section keeps its key during a search, and so its rows that still match. */
  key: 'favourites' | 'recent' | 'results'
  title: TranslationKey
  /** Its header leads to the choice of favourites. */
  showButton: boolean
  data: LogType[]
}

const texts = 'app.logs.selectSymptom'

function prioritiesFirst(favourites: LogType[], priorityIds: string[]) {
  const placeOf = ({ identifier }: LogType) =>
    priorityIds.includes(identifier) ? priorityIds.indexOf(identifier) : priorityIds.length
  return [...favourites].sort((a, b) => placeOf(a) - placeOf(b))
}

const getTopSection = createSelector(
  [
    catalogue.getFavouriteSymptoms,
    catalogue.getProgramPrioritySymptomsIds,
    catalogue.getRecentSymptoms,
  ],
  (favourites, priorityIds, recent): PickerSection =>
    favourites.length > 0
      ? {
          key: 'favourites',
          title: `${texts}.title.selected`,
          showButton: true,
          data: prioritiesFirst(favourites, priorityIds),
        }
      : { key: 'recent', title: `${texts}.title.recent`, showButton: true, data: recent },
)

const lastSection = (
  title: 'title.all' | 'title.otherSymptoms' | 'noSymptoms',
  data: LogType[],
): PickerSection => ({
  key: 'results',
  title: `${texts}.${title}`,
  showButton: title === 'title.all',
  data,
})

export const getPickerSections = createSelector(
  [
    catalogue.isSearching,
    catalogue.getSearchSymptomResults,
    getTopSection,
    catalogue.getNonFavouriteSymptoms,
  ],
  (isSearching, matches, top, others) => {
    if (isSearching) return [lastSection(matches.length > 0 ? 'title.all' : 'noSymptoms', matches)]
    if (top.data.length === 0) return [lastSection('title.all', others)]
    return [top, lastSection('title.otherSymptoms', others)]
  },
)
