import { createSelector } from '@reduxjs/toolkit'

import { getTodayScheduleEvents } from '@/schedule/events/todaySelectors'
import { getCurrentProjectId } from '../selectors'

export const getCurrentProjectQuestionnaires = createSelector(
  [getTodayScheduleEvents, getCurrentProjectId],
  ({ projectsWithQuestionnaires }, projectId) =>
    projectsWithQuestionnaires.find(({ id }) => id === projectId),
)

export const getCurrentProjectCompletedQuestionnairesAmount = createSelector(
  [getCurrentProjectQuestionnaires],
  (group) => group?.questionnaires.filter(({ isCompleted }) => isCompleted).length ?? 0,
)
