import type { Task } from 'redux-saga'
import { delay, fork, join, race } from 'redux-saga/effects'

import { getConsentedProjects } from '@/accounts/user/selectors'
import { appWentToBackground } from '@/core/activity/actions'
import { put, select, takeFirst } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { setCurrentModal } from '@/core/modals/actions'
import { anotherUserSignedIn } from '@/core/signIn/actions'
import { SECOND } from '@/core/time/durations'
import { setWarning } from './actions'
import type { ProjectWarning, SavedLog, Warning } from './types'
import { warningModals } from './warningModals'

const LONGEST_WAIT = 6 * SECOND

type Saved = SavedLog | SavedLog[]
type Value = Pick<Warning, 'form' | 'entered'> & { isDangerous: boolean }

function* warn(warning: Warning): Steps {
  yield* put(setWarning(warning))
  yield* put(setCurrentModal(warningModals[warning.form]))
}

function* consentedNotes(saved: Saved = []): Steps<ProjectWarning[]> {
  const projects = (yield* select(getConsentedProjects)).map(({ name }) => name)
  const notes = [saved].flat().flatMap(({ warningMessages = [] }) => warningMessages)
  return notes.filter(({ projectName }) => projects.includes(projectName))
}

/** The phone may end an app that was left: its next start shows only what was set by then. */
const untilTooLate = () => race([delay(LONGEST_WAIT), takeFirst(appWentToBackground)])

function* saveAndAdvise({ isDangerous, ...value }: Value, save: Steps<Saved | undefined>): Steps {
  const saving: Task = yield fork(() => save)
  const [, isLate] = yield race([join(saving), untilTooLate()])
  if (isDangerous && isLate) yield* warn({ ...value, isSaved: false, notes: [] })

  const saved: Saved | undefined = yield join(saving)
  const notes = yield* consentedNotes(saved)
  const isOwed = isDangerous && !isLate
  if (isOwed || notes.length > 0) yield* warn({ ...value, isSaved: !!saved, notes })
}

/**
 * Saves a value. If it is dangerous, the user is advised to get help as soon as the save has ended,
 * however it has, and in any case before long or as the app is left. What projects say of it comes
 * with the answer.
 */
export function* saveWatched(value: Value, save: Steps<Saved | undefined>): Steps {
  // It outlives a sign-out, but is no one else's.
  yield race([saveAndAdvise(value, save), takeFirst(anotherUserSignedIn)])
}
