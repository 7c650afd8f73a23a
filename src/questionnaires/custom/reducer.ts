import { createReducer } from '@reduxjs/toolkit'

import { isRecord } from '@/core/conform'
import { isEndOf, isStartOf } from '@/core/requests/runs'
import { initialState } from '../initialState'
import { readQuestions } from './readQuestions'
import {
  answerRequests,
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

const holdsAnswer = ({ answersMap }: OpenCustomEvent, answerId: string) =>
  Object.values(answersMap).some((answer) => answer?.id === answerId)

/**
 * The definition and the event of the questionnaire that is open. Events of one type share the ids
 * of their questions, so each late reply is first checked for whose it is.
 */
export const customQuestionnaireReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(getCustomQuestionnaireEventRequest.succeeded, (state, { payload, response }) => {
      if (payload.questionnaireEventId !== state.currentQuestionnaireEventId) return
      const event: OpenCustomEvent = { ...response.data, answersMap: {}, path: [] }
      for (const answer of event.answers.filter(isRecord)) keepAnswer(event, answer)
      state.customQuestionnaireEvent = event
    })
    .addCase(getCustomQuestionnaireSpecRequest.succeeded, (state, { payload, response }) => {
      if (payload.questionnaireEventId !== state.currentQuestionnaireEventId) return
      const questions = readQuestions(response.data.questions)
      const questionsMap = Object.fromEntries(questions.map((question) => [question.id, question]))
      state.customQuestionnaireSpec = { ...response.data, questions, questionsMap }
    })
    .addCase(submitCustomQuestionnaireAnswerRequest.succeeded, (state, { payload, response }) => {
      const event = state.customQuestionnaireEvent
      if (payload.questionnaireUserEventId !== event.questionnaireUserEventId) return
      keepAnswer(event, response.data)
    })
    .addCase(patchCustomQuestionnaireAnswerRequest.succeeded, (state, { payload, response }) => {
      const event = state.customQuestionnaireEvent
      if (holdsAnswer(event, payload.answerId)) keepAnswer(event, response.data)
    })
    .addCase(deleteCustomQuestionnaireAnswerRequest.succeeded, (state, { payload }) => {
      const event = state.customQuestionnaireEvent
      if (!holdsAnswer(event, payload.answerId)) return
      delete event.answersMap[payload.questionId]
      event.path = event.path.filter((questionId) => questionId !== payload.questionId)
    })
    .addMatcher(isStartOf(answerRequests), (state) => {
      state.isRequestActive = true
    })
    .addMatcher(isEndOf(answerRequests), (state) => {
      state.isRequestActive = false
    }),
)
