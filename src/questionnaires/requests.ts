import { listOf } from '@/core/reading/readers'
import { defineRequest } from '@/core/requests/defineRequest'
import { api } from '@/core/requests/url'
import { anAnsweredQuestionnaire } from './readers'
import type { AnsweredQuestionnaire, AnswerLog } from './types'

export const submitQuestionnaireLogRequest = defineRequest<{ answersList: AnswerLog[] }, object>(
  'SUBMIT_QUESTIONNAIRE_LOG_REQUEST',
  ({ answersList }) => ({ method: 'post', url: api`api/v1/logs`, data: answersList }),
  { inHomeZone: true },
)

export const getAllQuestionnairesRequest = defineRequest<void, AnsweredQuestionnaire[]>(
  'GET_ALL_QUESTIONNAIRES_REQUEST',
  () => ({ method: 'get', url: api`api/v1/current/questionnaires` }),
  { reads: listOf(anAnsweredQuestionnaire) },
)
