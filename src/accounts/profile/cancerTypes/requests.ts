import { listOf, orEmpty, record, text, word } from '@/core/reading/readers'
import { defineRequest } from '@/core/requests/defineRequest'
import { api } from '@/core/requests/url'
import type { CancerTypeRecord } from './types'

export const aCancerType = record<CancerTypeRecord>({ id: word, value: orEmpty(text) })

export const getCancerTypesRequest = defineRequest<void, { cancers: CancerTypeRecord[] }>(
  'GET_CANCER_TYPES_REQUEST',
  () => ({ method: 'get', url: api`api/v1/cancers/list` }),
  { reads: record({ cancers: listOf(aCancerType) }), isWaitedFor: true },
)
