/** What a user can miss in the lists of the daily log, and suggest. */
export type SuggestedLogEntry = 'symptom' | 'activity'

export type FeedbackState = {
  /** What is typed on the feedback screen and not sent yet. */
  text: string
  isFeedbackSubmitted: boolean
  suggestLogEntry: SuggestedLogEntry | null
}

export type WithFeedback = { feedback: FeedbackState }
