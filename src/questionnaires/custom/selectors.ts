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
export const getIsRequestActive = ({ questionnaire }: WithQuestionnaire) =>
  questionnaire.isRequestActive

export const getIsBranchingEnabledInCustomQuestionnaire = createSelector(
  [getCustomQuestionnaireSpec],
  ({ questions }) =>
    questions.some(({ data }) => data?.answers?.some(({ nextQuestion }) => nextQuestion)),
)
