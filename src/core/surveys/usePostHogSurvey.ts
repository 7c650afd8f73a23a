import { useSelector } from 'react-redux'

import { posthog } from '@/platform/productAnalytics'
import { getPosthogSurveys } from './selectors'

export const POSTHOG_SURVEYS = { CSAT: 'CSAT - App Satisfaction' } as const

type SurveyName = (typeof POSTHOG_SURVEYS)[keyof typeof POSTHOG_SURVEYS]
type Named = { surveyName: SurveyName }

/** Reports what becomes of a survey that the app draws itself; one that isn't known stays silent. */
export function usePostHogSurvey() {
  const surveys = useSelector(getPosthogSurveys)

  const report = (event: string, surveyName: SurveyName, properties?: object) => {
    const survey = surveys.find((one) => one.surveyName === surveyName)
    if (survey) posthog.capture(event, { $survey_id: survey.surveyId, ...properties })
  }
  return {
    surveyShown: ({ surveyName }: Named) => report('survey shown', surveyName),
    sendSurvey: ({ surveyName, response }: Named & { response: string }) =>
      report('survey sent', surveyName, { $survey_response: response }),
    dismissSurvey: ({ surveyName }: Named) => report('survey dismissed', surveyName),
  }
}
