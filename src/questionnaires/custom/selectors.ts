import { createSelector } from '@reduxjs/toolkit'

import type { WithQuestionnaire } from '../types'

export const getCustomQuestionnaireSpec = ({ questionnaire }: WithQuestionnaire) =>
  questionnaire.customQuestionnaireSpec
export const getCustomQuestionnaireSpecQuestionsMap = (state: WithQuestionnaire) =>
  getCustomQuestionnaireSpec(state).questionsMap
export const getCustomQuestionnaireEvent = ({ questionnaire }: WithQuestionnaire) =>
  questionnaire.customQuestionnaireEvent
export const getCustomQuestionnaireEventId = (state: WithQuestionnaire) =>
  getCustomQuestionnaireEvent(state).questionnaireUserEventId
export const getCustomQuestionnaireEventAnswersMap = (state: WithQuestionnaire) =>
  getCustomQuestionnaireEvent(state).answersMap
/** The answers to the open questionnaire that wait on the phone. */
export const getUnsentAnswers = ({ questionnaire }: WithQuestionnaire) =>
  questionnaire.unsentAnswers[questionnaire.customQuestionnaireEvent.questionnaireUserEventId]
/** The answer that the user sees: one that waits on the phone goes before the saved one. */
export const getShownAnswer =
  (questionId = '') =>
  (state: WithQuestionnaire) => {
    const { [questionId]: unsent } = getUnsentAnswers(state) ?? {}
    if (unsent !== undefined) return unsent
    return getCustomQuestionnaireEventAnswersMap(state)[questionId]?.answer ?? null
  }
export const getIsRequestActive = ({ questionnaire }: WithQuestionnaire) =>
  questionnaire.isRequestActive

export const getIsBranchingEnabledInCustomQuestionnaire = createSelector(
  [getCustomQuestionnaireSpec],
  ({ questions }) =>
    questions.some(({ data }) => data?.answers?.some(({ nextQuestion }) => nextQuestion)),
)
