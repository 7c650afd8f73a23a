/** What this installation knows of its prompts, whoever uses it. */
export type ReviewPromptState = {
  appLaunchCount: number
  /** The last prompt of either kind, as an ISO text. */
  lastReviewPromptDate: string | null
  isAppReviewSubmitted: boolean
  appReviewWasSubmitted: boolean
  isCSATModalSubmitted: boolean
}

export type WithReviewPrompt = { reviewPrompt: ReviewPromptState }
