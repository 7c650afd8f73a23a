import { offerTour } from '@/chatbot/offers/effects'
import { put, select } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { buildSettings } from '@/platform/buildSettings'
import { ShowToast } from '@/ui/toast/showToast'
import { resetShowHint, setCoachMarksState } from './actions'
import { getCoachMarksState, getShowHint } from './selectors'

/** The list that follows may look as before. */
export const confirmChange = () => ShowToast('SUCCESS_CUSTOM', 'app.mycare.schedule.changed')

/**
 * Confirms an item that was added, as its first day may not be the one on show, and moves the guidance
 * for newcomers on.
 */
export function* followAddedItem(
  kind: 'medication' | 'appointment',
  earlierItems: unknown[],
): Steps {
  ShowToast('SUCCESS_CUSTOM', `app.mycare.schedule.added.${kind}`)
  if (yield* select(getShowHint)) yield* put(resetShowHint())
  if (earlierItems.length === 0) yield* offerTour(kind)
  const isDue = earlierItems.length === 1 && (yield* select(getCoachMarksState)) === 'NOT_SET'
  if (isDue && !buildSettings.IS_E2E_ENV) yield* put(setCoachMarksState('SHOULD_SHOW'))
  if (earlierItems.length > 1) yield* put(setCoachMarksState('ALREADY_SHOWN'))
}
