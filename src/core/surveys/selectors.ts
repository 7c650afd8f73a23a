import type { WithPosthog } from './types'

export const getPosthogSurveys = ({ posthog }: WithPosthog) => posthog.surveys
