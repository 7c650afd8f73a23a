import { createReducer } from '@reduxjs/toolkit'

import { isEndOf, isStartOf } from '@/core/requests/runs'
import { initialState } from '../initialState'
import type { QuestionnaireState } from '../types'
import { keepUnsentAnswer } from './actions'
import { readQuestions } from './readQuestions'
import {
  answerRequests,
  deleteCustomQuestionnaireAnswerRequest,
  getCustomQuestionnaireEventRequest,
  getCustomQuestionnaireSpecRequest,
  patchCustomQuestionnaireAnswerRequest,
  rereadCustomQuestionnaireAnswersRequest,
  submitCustomQuestionnaireAnswerRequest,
} from './requests'
import type { CustomQuestionnaireAnswer, CustomQuestionnaireEvent, OpenCustomEvent } from './types'

/** A changed answer keeps its place in the path. */
function keepAnswer(event: OpenCustomEvent, answer: CustomQuestionnaireAnswer) {
  event.answersMap[answer.questionId] = answer
  if (!event.path.includes(answer.questionId)) event.path.push(answer.questionId)
  event.isInDoubt = false
}

function dropAnswer(event: OpenCustomEvent, questionId: string) {
  delete event.answersMap[questionId]
  event.path = event.path.filter((answered) => answered !== questionId)
  event.isInDoubt = false
}

/** What the backend has just taken is newer than what waits here. */
function forgetUnsent({ unsentAnswers }: QuestionnaireState, event: OpenCustomEvent, id: string) {
  delete unsentAnswers[event.questionnaireUserEventId]?.[id]
}

function toOpenEvent(received: CustomQuestionnaireEvent) {
  const event: OpenCustomEvent = { ...received, answersMap: {}, path: [] }
  for (const answer of event.answers) keepAnswer(event, answer)
  return event
}

const answerWith = ({ answersMap }: OpenCustomEvent, answerId: string) =>
  Object.values(answersMap).find((answer) => answer?.id === answerId)

/**
 * The definition and the event of the questionnaire that is open. Events of one type share the ids
 * of their questions, so each late reply is first checked for whose it is.
 */
export const customQuestionnaireReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(getCustomQuestionnaireEventRequest.succeeded, (state, { payload, response }) => {
      if (payload.questionnaireEventId !== state.currentQuestionnaireEventId) return
      state.customQuestionnaireEvent = toOpenEvent(response.data)
    })
    .addCase(rereadCustomQuestionnaireAnswersRequest.succeeded, (state, { payload, response }) => {
      const event = state.customQuestionnaireEvent
      if (payload.questionnaireEventId !== event.questionnaireUserEventId) return
      state.customQuestionnaireEvent = toOpenEvent(response.data)
    })
    .addCase(getCustomQuestionnaireSpecRequest.succeeded, (state, { payload, response }) => {
      if (payload.questionnaireEventId !== state.currentQuestionnaireEventId) return
      const questions = readQuestions(response.data.questions)
      const questionsMap = Object.fromEntries(questions.map((question) => [question.id, question]))
      state.customQuestionnaireSpec = { ...response.data, questions, questionsMap }
    })
    .addCase(submitCustomQuestionnaireAnswerRequest.succeeded, (state, { payload, response }) => {
      const event = state.customQuestionnaireEvent
      const { questionId, questionnaireUserEventId, answer } = payload
      if (questionnaireUserEventId !== event.questionnaireUserEventId) return
      // Without its id the answer can't be changed: the event stays in doubt, and is read anew first.
      const { id } = response.data
      if (!id) return
      keepAnswer(event, { id, questionId, answer })
      forgetUnsent(state, event, questionId)
    })
    .addCase(patchCustomQuestionnaireAnswerRequest.succeeded, (state, { payload }) => {
      const event = state.customQuestionnaireEvent
      const saved = answerWith(event, payload.answerId)
      if (!saved) return
      keepAnswer(event, { ...saved, answer: payload.answer })
      forgetUnsent(state, event, saved.questionId)
    })
    .addCase(deleteCustomQuestionnaireAnswerRequest.succeeded, (state, { payload }) => {
      const event = state.customQuestionnaireEvent
      if (!answerWith(event, payload.answerId)) return
      dropAnswer(event, payload.questionId)
      forgetUnsent(state, event, payload.questionId)
    })
    .addCase(keepUnsentAnswer, ({ unsentAnswers }, { payload }) => {
      const ofEvent = (unsentAnswers[payload.questionnaireEventId] ??= {})
      ofEvent[payload.questionId] = payload.answer
    })
    .addMatcher(isStartOf(answerRequests), (state) => {
      state.isRequestActive = true
      state.customQuestionnaireEvent.isInDoubt = true
    })
    .addMatcher(isEndOf(answerRequests), (state) => {
      state.isRequestActive = false
    }),
)
