import { listOf } from '@/core/reading/readers'
import { defineRequest } from '@/core/requests/defineRequest'
import { api } from '@/core/requests/url'
import { aPage } from '../pages/readers'
import type { ContentPage } from '../pages/types'

export const getCourseStepsRequest = defineRequest<{ contentLink: string }, ContentPage[]>(
  'GET_COURSE_STEPS_REQUEST',
  ({ contentLink }) => ({ method: 'get', url: api`api/v1/content/list/${contentLink}` }),
  { reads: listOf(aPage) },
)
