import { isRecord } from '@/core/conform'
import { defineRequest } from '@/core/requests/defineRequest'
import { api } from '@/core/requests/url'
import type { CancerTypeRecord } from './types'

export const getCancerTypesRequest = defineRequest<void, { cancers: CancerTypeRecord[] }>(
  'GET_CANCER_TYPES_REQUEST',
  () => ({ method: 'get', url: api`api/v1/cancers/list` }),
  { isSound: (body) => isRecord(body) && Array.isArray(body.cancers), isWaitedFor: true },
)
