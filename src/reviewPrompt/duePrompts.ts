import { elapsed } from '@/core/time/elapsed'
import type { ReviewPromptState } from './types'

const EXPECTED_APP_LAUNCH_COUNT_FOR_REVIEW_PROMPT = 5
const PROMPT_DISMISSED_INTERVAL_IN_WEEKS = 8
const PROMPT_INTERVAL_IN_MONTHS = 6

// A date that isn't known counts as now.
const weeksSince = (date: string | null, now: Date) => elapsed('week', date ?? now, now)

const monthsSince = (date: string | null, now: Date) => elapsed('month', date ?? now, now)

/** Whether a success of the user's is the moment to ask for a rating in the store. */
export function isReviewPromptDue(prompts: ReviewPromptState, now: Date) {
  const { appLaunchCount, lastReviewPromptDate, isAppReviewSubmitted } = prompts
  if (isAppReviewSubmitted || appLaunchCount < EXPECTED_APP_LAUNCH_COUNT_FOR_REVIEW_PROMPT) {
    return false
  }
  return (
    !lastReviewPromptDate ||
    weeksSince(lastReviewPromptDate, now) >= PROMPT_DISMISSED_INTERVAL_IN_WEEKS
  )
}

/** Whether to ask how satisfied the user is; never before a first request for a rating. */
export function isSatisfactionPromptDue(
  { lastReviewPromptDate, isCSATModalSubmitted }: ReviewPromptState,
  accountCreated: string | null,
  now: Date,
) {
  if (isCSATModalSubmitted)
    return monthsSince(lastReviewPromptDate, now) >= PROMPT_INTERVAL_IN_MONTHS
  const weeksSincePrompt = weeksSince(lastReviewPromptDate, now)
  const knowsTheApp = weeksSince(accountCreated, now) >= 1
  return (
    weeksSincePrompt >= PROMPT_DISMISSED_INTERVAL_IN_WEEKS || (knowsTheApp && weeksSincePrompt >= 1)
  )
}
