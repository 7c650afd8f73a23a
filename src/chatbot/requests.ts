import { defineRequest } from '@/core/requests/defineRequest'
import { api } from '@/core/requests/url'
import type { NewReleaseMessage } from './newReleases/types'

export const getPatientsNumberRequest = defineRequest<void, { patients?: number | null }>(
  'GET_PATIENTS_NUMBER_REQUEST',
  () => ({ method: 'get', url: api`api/v1/user/statistics` }),
)

export const getNewReleasesChatBotDataRequest = defineRequest<void, NewReleaseMessage[]>(
  'GET_NEW_RELEASES_CHAT_BOT_DATA_REQUEST',
  () => ({ method: 'get', url: api`api/v1/user/messages` }),
)

export const readChatBotMessageRequest = defineRequest<string, object>(
  'READ_CHAT_BOT_MESSAGE_REQUEST',
  (id) => ({ method: 'post', url: api`api/v1/user/messages/${id}/read` }),
)
