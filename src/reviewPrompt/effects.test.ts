import type { Action } from 'redux'

import { closeModal } from '@/core/modals/actions'
import { defineRequest } from '@/core/requests/defineRequest'
import { logUserOut } from '@/core/signIn/actions'
import { stateRestored } from '@/core/storedState/actions'
import { buildSettings } from '@/platform/buildSettings'
import { ANN, createSignedInStore } from '@test/signedInStore'
import { setIsAppReviewSubmitted, trackAppLaunch, triggerCSATModal } from './actions'

const NOW = new Date('2026-07-15T10:00:00Z')
const useful = { type: 'DO_SOMETHING_USEFUL_SUCCESS' }
defineRequest('DO_SOMETHING_USEFUL_REQUEST', () => ({ url: '' }), { isAchievement: true })
const daysAgo = (days: number) => new Date(NOW.getTime() - days * 24 * 60 * 60 * 1000).toISOString()

type Prompts = {
  appLaunchCount?: number
  lastReviewPromptDate?: string
  isCSATModalSubmitted?: boolean
}

function start(prompts: Prompts = {}, dateCreated = daysAgo(365)) {
  const store = createSignedInStore()
  store.dispatch(
    stateRestored({
      user: { email: ANN, id: 1, isAuthenticated: true, dateCreated },
      reviewPrompt: prompts,
    }),
  )
  const promptsAfter = (action: Action) => {
    store.dispatch(action)
    return store.getState().modals.modalsList
  }
  return { store, promptsAfter }
}

beforeEach(() => jest.useFakeTimers({ now: NOW }))
afterEach(() => jest.useRealTimers())

test('the first success after the fifth launch asks for a rating, once', () => {
  const { store, promptsAfter } = start()
  for (let launch = 1; launch <= 4; launch += 1) store.dispatch(trackAppLaunch())
  expect(promptsAfter(useful)).toEqual([])

  store.dispatch(trackAppLaunch())
  const savedBehindHelp = { ...useful, payload: { isWaitedFor: false } }
  expect(promptsAfter(savedBehindHelp)).toEqual([])
  expect(promptsAfter(useful)).toEqual(['IN_APP_REVIEW_MODAL'])
  store.dispatch(closeModal('IN_APP_REVIEW_MODAL'))
  expect(promptsAfter(useful)).toEqual([])
})

test.each([
  { days: 55, expected: [] },
  { days: 56, expected: ['IN_APP_REVIEW_MODAL'] },
])('a rating declined $days days ago: $expected', ({ days, expected }) => {
  const { promptsAfter } = start({ appLaunchCount: 5, lastReviewPromptDate: daysAgo(days) })
  expect(promptsAfter(useful)).toEqual(expected)
})

test('who has rated the app is never asked again, nor is the next user of the phone', () => {
  const { store, promptsAfter } = start({ appLaunchCount: 99 })
  store.dispatch(setIsAppReviewSubmitted({ isAppReviewSubmitted: true }))
  store.dispatch(logUserOut())
  expect(promptsAfter(useful)).toEqual([])
})

const sixMonthsAgo = '2026-01-14T10:00:00Z'

test.each([
  ['never prompted before', {}, 365, []],
  ['prompted 6 days ago', { lastReviewPromptDate: daysAgo(6) }, 365, []],
  ['prompted 7 days ago', { lastReviewPromptDate: daysAgo(7) }, 365, ['IN_APP_CSAT_MODAL']],
  ['a new account', { lastReviewPromptDate: daysAgo(7) }, 6, []],
  [
    'a new account on a known phone',
    { lastReviewPromptDate: daysAgo(56) },
    0,
    ['IN_APP_CSAT_MODAL'],
  ],
  [
    'answered a month ago',
    { lastReviewPromptDate: daysAgo(60), isCSATModalSubmitted: true },
    365,
    [],
  ],
  [
    'answered six months ago',
    { lastReviewPromptDate: sixMonthsAgo, isCSATModalSubmitted: true },
    365,
    ['IN_APP_CSAT_MODAL'],
  ],
])('at the home screen, %s', (_, prompts, accountAge, expected) => {
  const { promptsAfter } = start(prompts, daysAgo(accountAge))
  expect(promptsAfter(triggerCSATModal())).toEqual(expected)
})

test('builds for end-to-end tests ask nothing, and record nothing', () => {
  buildSettings.IS_E2E_ENV = 'true'
  const { store, promptsAfter } = start({ appLaunchCount: 5 })
  expect(promptsAfter(useful)).toEqual([])
  expect(store.getState().reviewPrompt.lastReviewPromptDate).toBeNull()
  delete buildSettings.IS_E2E_ENV
})
