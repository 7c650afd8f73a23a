import type { ActionReducerMapBuilder } from '@reduxjs/toolkit'

import { appBecameActive } from '@/core/activity/actions'
import { closeModal } from '@/core/modals/actions'
import { isEndOf, isStartOf } from '@/core/requests/runs'
import { anotherUserSignedIn } from '@/core/signIn/actions'
import { isDateCurrent } from '@/core/time/dates'
import { startOfDay } from '@/core/time/days'
import { toInstant } from '@/core/time/instants'
import { dayOfLog, toLogTime } from '@/core/time/logTime'
import * as actions from './actions'
import { NO_GRADE } from './state'
import type { LogState } from './state'
import { submitLogSymptomRequest } from './submitRequests'
import { warningModals } from './warningModals'
import type { WarningModalId } from './warningModals'

const DAYS_OF_ADVICE = 12

/** What the prompts and the advice remember, so that none comes too often. */
export const addPromptCases = (builder: ActionReducerMapBuilder<LogState>) =>
  builder
    .addCase(actions.setWarning, ({ warnings }, { payload }) => {
      warnings[warningModals[payload.form]] = payload
    })
    .addCase(closeModal, ({ warnings }, { payload }) => {
      delete warnings[payload as WarningModalId]
    })
    .addCase(anotherUserSignedIn, (state) => {
      state.warnings = {}
    })
    .addCase(actions.setLastLoggedSymptom, (state, { payload }) => {
      state.lastLoggedSymptom = payload
    })
    .addCase(actions.clearLastLoggedSymptom, (state) => {
      state.lastLoggedSymptom = null
    })
    .addCase(actions.setLastTimeSymptomModalShown, ({ symptomModal }, { payload }) => {
      symptomModal.lastTimeModalShown = payload
    })
    // A new start asks afresh.
    .addCase(appBecameActive, ({ symptomModal }, { payload }) => {
      if (!payload?.isOpening) return
      symptomModal.grade = NO_GRADE
      symptomModal.isSaving = false
    })
    .addCase(actions.setSymptomModalValue, ({ symptomModal }, { payload }) => {
      symptomModal.grade = payload
      symptomModal.pickedAt = toLogTime(Date.now())
    })
    // Logging a symptom for today also answers today's check-in.
    .addCase(submitLogSymptomRequest.succeeded, ({ symptomModal }, { payload }) => {
      if (!isDateCurrent(dayOfLog(payload.date))) return
      symptomModal.lastTimeModalShown = toInstant(Date.now())
    })
    .addCase(actions.setLastTimeFeelingModalShown, ({ feelingModal }, { payload }) => {
      feelingModal.lastTimeModalShown = payload
    })
    .addCase(actions.setFeelingModalValue, ({ feelingModal }, { payload }) => {
      feelingModal.value = payload
    })
    .addCase(actions.setHasLoggedFeelingModal, ({ feelingModal }) => {
      feelingModal.hasLoggedFeeling = true
    })
    .addCase(actions.setShouldNotAskToShowSleepCourse, (state, { payload }) => {
      state.modalToSeeSleepCourseIsShown.push(payload)
    })
    .addCase(actions.setNextAdvice, ({ advice }) => {
      advice.index = (advice.index + 1) % DAYS_OF_ADVICE
      advice.date = toInstant(startOfDay(Date.now()))
    })
    .addCase(actions.setLastLog, (state, { payload }) => {
      state.lastLog = payload
    })
    .addMatcher(isStartOf([submitLogSymptomRequest]), ({ symptomModal }) => {
      symptomModal.isSaving = true
    })
    .addMatcher(isEndOf([submitLogSymptomRequest]), ({ symptomModal }) => {
      symptomModal.isSaving = false
    })
