import { createSelector } from '@reduxjs/toolkit'

import type { TranslationKey } from '@/i18n/types'
import {
  getActivitiesTypes,
  getRecentActivityList,
  getSearchActivityResults,
  isActivitySearchingActive,
} from '../../log/catalogueSelectors'
import type { LogType } from '../../log/types'

const texts = 'app.logs.selectActivity'

const section = (key: string, title: TranslationKey, types: LogType[]) => ({
  key,
  title,
  data: types.filter(({ deprecated }) => !deprecated),
})

export type ActivitySection = ReturnType<typeof section>

/** The recent activities and all of them, or else what the search has found. */
export const getActivitySections = createSelector(
  [getActivitiesTypes, getRecentActivityList, isActivitySearchingActive, getSearchActivityResults],
  (all, recent, isSearching, found) => {
    if (isSearching) {
      return [section('all', found.length ? `${texts}.title.all` : `${texts}.noActivities`, found)]
    }
    const main = section('all', `${texts}.title.all`, all)
    return recent.length ? [section('recent', `${texts}.title.recent`, recent), main] : [main]
  },
)
