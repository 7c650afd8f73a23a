import { getMostRelevantPendingProgram } from '../selectors'
import type { WithProgrammes } from '../types'

/** Nobody can consent to a programme that has no text. */
export function getProgramToConsentTo(state: WithProgrammes) {
  const programme = getMostRelevantPendingProgram(state)
  return programme && programme.consentMessage ? programme : undefined
}
