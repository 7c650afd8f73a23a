import { buildSettings } from '@/platform/buildSettings'
import { isRecord } from '../conform'
import { defineRequest } from '../requests/defineRequest'
import { api } from '../requests/url'
import type { Survey } from './types'

export const getPosthogSurveysRequest = defineRequest<void, Survey[]>(
  'GET_POSTHOG_SURVEYS_REQUEST',
  () => ({
    method: 'get',
    url: api`api/v1/integrations/posthog/projects/${buildSettings.POSTHOG_PROJECT_ID ?? ''}/surveys`,
  }),
  { isSound: (body) => Array.isArray(body) && body.every(isRecord) },
)
