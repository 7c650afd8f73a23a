import { defineRequest } from '@/core/requests/defineRequest'
import { hasText } from '@/core/requests/hasText'
import { api } from '@/core/requests/url'
import type { ContentPage } from './types'

export const getContentRequest = defineRequest<
  { contentLink: string; isKQVTVideo?: boolean },
  ContentPage
>(
  'GET_CONTENT_REQUEST',
  ({ contentLink }) => ({ method: 'get', url: api`api/v1/content/${contentLink}` }),
  { isSound: (page) => hasText('body')(page) || hasText('mobiledoc')(page) },
)
