import { record, word } from '@/core/reading/readers'
import { defineRequest } from '@/core/requests/defineRequest'
import { api } from '@/core/requests/url'
import { aCustomEvent, aSpec } from './readers'
import type { CustomQuestionnaireEvent, CustomQuestionnaireSpec } from './types'

type OfEvent = { questionnaireEventId: string }

const askForEvent = ({ questionnaireEventId }: OfEvent) =>
  ({ method: 'get', url: api`api/v1/questionnaire-events/custom/${questionnaireEventId}` }) as const
const eventRules = { reads: aCustomEvent }

export const getCustomQuestionnaireEventRequest = defineRequest<OfEvent, CustomQuestionnaireEvent>(
  'GET_CUSTOM_QUESTIONNAIRE_EVENT_REQUEST',
  askForEvent,
  { ...eventRules, isWaitedFor: true },
)

/** Reads the answers of the open event anew, and leaves the form where it is. */
export const rereadCustomQuestionnaireAnswersRequest = defineRequest<
  OfEvent,
  CustomQuestionnaireEvent
>('REREAD_CUSTOM_QUESTIONNAIRE_ANSWERS_REQUEST', askForEvent, eventRules)

export const getCustomQuestionnaireSpecRequest = defineRequest<
  OfEvent & Pick<CustomQuestionnaireEvent, 'questionnaireTypeId' | 'answers'>,
  CustomQuestionnaireSpec
>(
  'GET_CUSTOM_QUESTIONNAIRE_SPEC_REQUEST',
  ({ questionnaireTypeId }) => ({
    method: 'get',
    url: api`api/v1/questionnaires/types/${questionnaireTypeId}`,
  }),
  { reads: aSpec, isWaitedFor: true },
)

/** The id of the new answer is missing where the backend confirms it without a body. */
export const submitCustomQuestionnaireAnswerRequest = defineRequest<
  { questionId: string; questionnaireUserEventId: string; answer: string | null },
  { id?: string }
>(
  'SUBMIT_CUSTOM_QUESTIONNAIRE_ANSWER_REQUEST',
  ({ answer, questionId, questionnaireUserEventId }) => ({
    method: 'post',
    url: api`api/v1/questionnaires/answers`,
    data: { answer, questionId, questionnaireUserEventId },
  }),
  { reads: record({}, { id: word }) },
)

export const patchCustomQuestionnaireAnswerRequest = defineRequest<
  { answerId: string; answer: string | null },
  object
>('PATCH_CUSTOM_QUESTIONNAIRE_ANSWER_REQUEST', ({ answerId, answer }) => ({
  method: 'patch',
  url: api`api/v1/questionnaires/answers/${answerId}`,
  data: { answer },
}))

export const deleteCustomQuestionnaireAnswerRequest = defineRequest<
  { answerId: string; questionId: string },
  object
>('DELETE_CUSTOM_QUESTIONNAIRE_ANSWER_REQUEST', ({ answerId }) => ({
  method: 'delete',
  url: api`api/v1/questionnaires/answers/${answerId}`,
}))

/** The form waits for each of these. */
export const answerRequests = [
  rereadCustomQuestionnaireAnswersRequest,
  submitCustomQuestionnaireAnswerRequest,
  patchCustomQuestionnaireAnswerRequest,
  deleteCustomQuestionnaireAnswerRequest,
]
