import { userStateMigration } from '../accounts/user/migration'
import { reviewPromptStateMigration } from '../core/reviewPrompt/migration'
import type { StoredSlices } from '../core/storedState/types'

/** The slices that outlive the app's process, each in a record of its own. */
export const storedSlices: StoredSlices = {
  login: { keep: ['OTPCode'] },
  user: { steps: userStateMigration },
  onboarding: {},
  cancerTypes: {},
  completeProfile: {},
  settings: {},
  localisation: {},
  reviewPrompt: { steps: reviewPromptStateMigration },
  downTime: {},
  posthog: {},
}
