import { createAction } from '@reduxjs/toolkit'

import type { QuestionnaireItem } from '@/schedule/events/types'
import type { AnswerLog, ReturnScreen } from './types'

type OfEvent = { questionnaireEventId: string }

/** Opens a scheduled questionnaire from a card on the given screen. */
export const openQuestionnaire = createAction<{ item: QuestionnaireItem; from: ReturnScreen }>(
  'OPEN_QUESTIONNAIRE',
)

/** For all standard questionnaires, though its type names one. */
export const setQuestionnaireAnswerValue = createAction<
  OfEvent & { questionIndex: number; answer: number }
>('SET_EQ5D_ANSWER_VALUE')

export const setBN20AnswerValue = createAction<
  OfEvent & { questionIndex: number; answerIndex: number; logTypeIdentifier: string }
>('SET_BN20_ANSWER_VALUE')

export const setStep = createAction<OfEvent & { step: number }>('SET_STEP')

/** The default event starts afresh each time; a scheduled one goes on where it was left. */
export const setCurrentQuestionnaireEventId = createAction<string>(
  'SET_CURRENT_QUESTIONNAIRE_EVENT_ID',
)

export const setQuestionnaireLoadedFromScreen = createAction<ReturnScreen>(
  'SET_QUESTIONNAIRE_LOADED_FROM_SCREEN',
)

type Answers = {
  answersList: AnswerLog[]
  /** Hears whether they are stored, after the schedule was fetched again. */
  onEnd?: (areStored: boolean) => void
}
export const sendAnswers = createAction<Answers>('SEND_ANSWERS')
