/** A survey of the product-analytics service, as far as the app knows it. */
export type Survey = { surveyName: string; surveyId: string }

export type PosthogState = { surveys: Survey[] }
export type WithPosthog = { posthog: PosthogState }
