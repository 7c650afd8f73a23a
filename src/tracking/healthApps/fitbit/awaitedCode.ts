import { MINUTE } from '@/core/time/durations'
import { keyValueStorage } from '@/platform/keyValueStorage'
import { randomText } from '@/platform/randomText'

// Without this mark, a stranger's link would tie his Fitbit account to the patient. It is in no
// slice, as it must be on the phone before the user leaves: the app may be ended meanwhile.
const MARK = 'fitbit.awaitedCode'
/** For whoever must first look for the password. */
const LONGEST_VISIT = 15 * MINUTE

/** Gives the text that goes to Fitbit and must come back with the code. */
export async function awaitCode() {
  const state = randomText()
  await keyValueStorage.setItem(MARK, JSON.stringify({ state, until: Date.now() + LONGEST_VISIT }))
  return state
}

export const stopAwaitingCode = () => keyValueStorage.removeItem(MARK)

export async function isCodeAwaited(state: string | null) {
  const mark = JSON.parse((await keyValueStorage.getItem(MARK)) ?? '{}')
  return mark.state === state && Date.now() < mark.until
}
