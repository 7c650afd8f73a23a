import { id, listOf, number, record, text, word } from '@/core/reading/readers'
import { defineRequest } from '@/core/requests/defineRequest'
import { api } from '@/core/requests/url'
import type { NewReleaseMessage } from './newReleases/types'

export const aMessage = record<NewReleaseMessage>(
  { id, content: word },
  { buttonText: text, type: text },
)

export const getPatientsNumberRequest = defineRequest<void, { patients?: number | null }>(
  'GET_PATIENTS_NUMBER_REQUEST',
  () => ({ method: 'get', url: api`api/v1/user/statistics` }),
  { reads: record({}, { patients: number }), mayLackBody: true },
)

export const getNewReleasesChatBotDataRequest = defineRequest<void, NewReleaseMessage[]>(
  'GET_NEW_RELEASES_CHAT_BOT_DATA_REQUEST',
  () => ({ method: 'get', url: api`api/v1/user/messages` }),
  { reads: listOf(aMessage), mayLackBody: true },
)

export const readChatBotMessageRequest = defineRequest<{ id: NewReleaseMessage['id'] }, object>(
  'READ_CHAT_BOT_MESSAGE_REQUEST',
  ({ id }) => ({ method: 'post', url: api`api/v1/user/messages/${id}/read` }),
)
