import { createReducer, isAnyOf } from '@reduxjs/toolkit'

import { isRecord } from '@/core/conform'
import { initialState } from '../initialState'
import {
  deleteCustomQuestionnaireAnswerRequest,
  getCustomQuestionnaireEventRequest,
  getCustomQuestionnaireSpecRequest,
  patchCustomQuestionnaireAnswerRequest,
  submitCustomQuestionnaireAnswerRequest,
} from './requests'
import type { CustomQuestionnaireAnswer, OpenCustomEvent } from './types'

/** A changed answer keeps its place in the path. */
function keepAnswer({ answersMap, path }: OpenCustomEvent, answer: CustomQuestionnaireAnswer) {
  answersMap[answer.questionId] = answer
  if (!path.includes(answer.questionId)) path.push(answer.questionId)
}

/** The definition and the event of the questionnaire that is open. */
export const customQuestionnaireReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(getCustomQuestionnaireEventRequest.succeeded, (state, { response: { data } }) => {
      const event: OpenCustomEvent = { ...data, answersMap: {}, path: [] }
      for (const answer of data.answers.filter(isRecord)) keepAnswer(event, answer)
      state.customQuestionnaireEvent = event
    })
    .addCase(getCustomQuestionnaireSpecRequest.succeeded, (state, { response: { data } }) => {
      const questions = data.questions.filter(isRecord)
      const questionsMap = Object.fromEntries(questions.map((question) => [question.id, question]))
      state.customQuestionnaireSpec = { ...data, questions, questionsMap }
    })
    .addCase(deleteCustomQuestionnaireAnswerRequest.succeeded, (state, { payload }) => {
      const event = state.customQuestionnaireEvent
      delete event.answersMap[payload.questionId]
      event.path = event.path.filter((questionId) => questionId !== payload.questionId)
    })
    .addMatcher(
      isAnyOf(
        submitCustomQuestionnaireAnswerRequest.succeeded,
        patchCustomQuestionnaireAnswerRequest.succeeded,
      ),
      (state, { response }) => keepAnswer(state.customQuestionnaireEvent, response.data),
    ),
)
