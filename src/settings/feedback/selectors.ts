import type { WithFeedback } from './types'

export const getFeedback = ({ feedback }: WithFeedback) => feedback.text
export const getSuggestLogEntry = ({ feedback }: WithFeedback) => feedback.suggestLogEntry
