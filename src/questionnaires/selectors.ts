import { createSelector } from '@reduxjs/toolkit'

import type { DateLike } from '@/core/time/dates'
import { daysBetween } from '@/core/time/days'
import { getTodayScheduleEvents } from '@/schedule/events/todaySelectors'
import { defaultQuestionnaireEventId } from './standard/registry'
import type { AnsweredQuestionnaire, WithQuestionnaire } from './types'

export const getAllQuestionnairesAnswers = ({ questionnaire }: WithQuestionnaire) =>
  questionnaire.answers
export const getCurrentQuestionnaireEventId = ({ questionnaire }: WithQuestionnaire) =>
  questionnaire.currentQuestionnaireEventId || defaultQuestionnaireEventId
export const getQuestionnaireLoadedFromScreen = ({ questionnaire }: WithQuestionnaire) =>
  questionnaire.questionnaireLoadedFromScreen
const getAllQuestionnaires = ({ questionnaire }: WithQuestionnaire) =>
  questionnaire.allQuestionnaires

export const getStepOf = ({ questionnaire }: WithQuestionnaire, eventId: string) =>
  Number(questionnaire.steps[eventId]) || 0

/** The value chosen at a step, in whichever form it is stored. */
export function getAnswerOf(state: WithQuestionnaire, eventId: string, step: number) {
  const stored = getAllQuestionnairesAnswers(state)[eventId]?.[step] ?? NaN
  const value = Number(typeof stored === 'object' ? stored.value : stored)
  return Number.isNaN(value) ? undefined : value
}

/** Today counts as one; none for an event that is not among today's. */
export function getCurrentQuestionnaireDaysLeft(
  state: WithQuestionnaire & Parameters<typeof getTodayScheduleEvents>[0],
  today: DateLike,
) {
  const eventId = getCurrentQuestionnaireEventId(state)
  const event = getTodayScheduleEvents(state).questionnaires.find(
    ({ questionnaireEventId }) => questionnaireEventId === eventId,
  )
  return event ? event.responseWindow - daysBetween(event.startDate, today) : 0
}

export const getHasQuestionnaires = (state: WithQuestionnaire) =>
  getAllQuestionnaires(state).length > 0

/** The last log of each question: one that was answered again has several, the oldest first. */
const lastAnswers = (logs: AnsweredQuestionnaire['logs']) => [
  ...new Map(logs.map((log) => [log.logTypeId, log])).values(),
]

/** Each with its answers in the order of the questions. */
export const getAllSortedQuestionnaires = createSelector([getAllQuestionnaires], (all) =>
  all.map((one) => ({
    ...one,
    logs: lastAnswers(one.logs).sort((a, b) => Number(a.logTypeId) - Number(b.logTypeId)),
  })),
)
