import { buildSettings } from '@/platform/buildSettings'
import { listOf, record, word } from '../reading/readers'
import { defineRequest } from '../requests/defineRequest'
import { api } from '../requests/url'
import type { Survey } from './types'

export const aSurvey = record<Survey>({ surveyName: word, surveyId: word })

export const getPosthogSurveysRequest = defineRequest<void, Survey[]>(
  'GET_POSTHOG_SURVEYS_REQUEST',
  () => ({
    method: 'get',
    url: api`api/v1/integrations/posthog/projects/${buildSettings.POSTHOG_PROJECT_ID ?? ''}/surveys`,
  }),
  { reads: listOf(aSurvey) },
)
