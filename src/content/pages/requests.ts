import { defineRequest } from '@/core/requests/defineRequest'
import { api } from '@/core/requests/url'
import { aPage } from './readers'
import type { ContentPage } from './types'

export const getContentRequest = defineRequest<
  { contentLink: string; isKQVTVideo?: boolean },
  ContentPage
>(
  'GET_CONTENT_REQUEST',
  ({ contentLink }) => ({ method: 'get', url: api`api/v1/content/${contentLink}` }),
  { reads: aPage },
)
