import type { StoredSlice } from '@/core/storedState/types'

export const reviewPromptStateMigration: StoredSlice['steps'] = {
  0: ({ lastReviewPromptDate, ...stored }) => ({
    ...stored,
    appLaunchCount: 0,
    isAppReviewSubmitted: false,
    appReviewWasSubmitted: false,
    isCSATModalSubmitted: false,
  }),
}
