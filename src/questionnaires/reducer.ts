import { createReducer } from '@reduxjs/toolkit'
import type { Reducer } from 'redux'

import { anotherUserSignedIn, logUserOut } from '@/core/signIn/actions'
import { getScheduleEventsRequest } from '@/schedule/events/requests'
import {
  setBN20AnswerValue,
  setCurrentQuestionnaireEventId,
  setQuestionnaireAnswerValue,
  setQuestionnaireLoadedFromScreen,
  setStep,
} from './actions'
import { customQuestionnaireReducer } from './custom/reducer'
import { initialState } from './initialState'
import { getAllQuestionnairesRequest } from './requests'
import { defaultQuestionnaireEventId } from './standard/registry'
import { restoreAnswers } from './standard/restoreAnswers'
import type { QuestionnaireState } from './types'

const progressReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(setQuestionnaireAnswerValue, ({ answers }, { payload }) => {
      const { questionnaireEventId: id, questionIndex, answer } = payload
      answers[id] ??= {}
      answers[id][questionIndex] = answer
    })
    .addCase(setBN20AnswerValue, ({ answers }, { payload }) => {
      const { questionnaireEventId: id, questionIndex, answerIndex, logTypeIdentifier } = payload
      answers[id] ??= {}
      answers[id][questionIndex] = { value: answerIndex, logTypeIdentifier }
    })
    .addCase(setStep, ({ steps }, { payload }) => {
      steps[payload.questionnaireEventId] = payload.step
    })
    .addCase(setCurrentQuestionnaireEventId, (state, { payload: id }) => {
      state.currentQuestionnaireEventId = id
      state.steps[id] ||= 0
      if (id !== defaultQuestionnaireEventId) return
      state.steps[id] = 0
      state.answers[id] = {}
    })
    .addCase(setQuestionnaireLoadedFromScreen, (state, { payload }) => {
      state.questionnaireLoadedFromScreen = payload
    })
    .addCase(getAllQuestionnairesRequest.succeeded, (state, { response: { data } }) => {
      state.allQuestionnaires = data
    })
    .addCase(getScheduleEventsRequest.succeeded, (state, { response: { data } }) => {
      for (const event of data.questionnaire_events) restoreAnswers(state, event)
    })
    // What may not have been sent yet is there again when the same user comes back.
    .addCase(logUserOut, ({ steps, answers, unsentAnswers }) => ({
      ...initialState,
      steps,
      answers,
      unsentAnswers,
    }))
    .addCase(anotherUserSignedIn, () => initialState),
)

export const questionnaireReducer: Reducer<QuestionnaireState> = (state, action) =>
  customQuestionnaireReducer(progressReducer(state, action), action)
