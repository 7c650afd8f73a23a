import { put, select } from '@/core/effects/steps'
import type { Steps } from '@/core/effects/steps'
import { elapsed } from '@/core/time/elapsed'
import { toInstant } from '@/core/time/instants'
import type { Instant } from '@/core/time/instants'
import { getSelectedTerritory } from '@/i18n/selectors'
import { buildSettings } from '@/platform/buildSettings'
import type { SymptomRecord } from '@/tracking/log/drafts'
import {
  setFatigueLastDisplayDate,
  setIsChatBubbleActive,
  setStrugglingLastDisplayDate,
  updateChatBotFlowsList,
} from '../actions'
import { getFatigueFlowLastDisplayDate, getStrugglingFlowLastDisplayDate } from '../selectors'
import type { OfferedFlow } from '../types'

function* offer(flow: OfferedFlow): Steps {
  yield* put(updateChatBotFlowsList(flow))
  yield* put(setIsChatBubbleActive(true))
}

/** Whoever is unwell every day is not asked about it every day. */
const isDue = (lastOffer: Instant | null) =>
  !lastOffer || elapsed('week', lastOffer, Date.now()) > 0

export function* offerFatigueChat({ identifier, grade }: SymptomRecord): Steps {
  const hasFatigue = identifier === 'FATIGUE' && grade > 0
  if (!hasFatigue || (yield* select(getSelectedTerritory)) === 'US') return
  if (!isDue(yield* select(getFatigueFlowLastDisplayDate))) return
  yield* offer('fatigue')
  yield* put(setFatigueLastDisplayDate(toInstant(Date.now())))
}

export function* offerStrugglingChat(): Steps {
  if (!isDue(yield* select(getStrugglingFlowLastDisplayDate))) return
  yield* offer('struggling')
  yield* put(setStrugglingLastDisplayDate(toInstant(Date.now())))
}

/** The first item of a kind in the care plan is the moment to show the rest of the app. */
export function* offerTour(firstItem: 'medication' | 'appointment'): Steps {
  if (firstItem === 'medication' || !buildSettings.IS_E2E_ENV) yield* offer(firstItem)
}
