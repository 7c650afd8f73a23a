import { appBecameActive } from '@/core/activity/actions'
import { globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { navigateToBranchLink } from '@/notifications/links/actions'
import { fakeHttp } from '@test/fakeHttp'
import type { Answer } from '@test/fakeHttp'
import { forgetEverything } from '@test/phoneServices'
import { settled } from '@test/settled'
import { ANN, createSignedInStore } from '@test/signedInStore'
import { listenToEvents } from '@test/toldEvents'
import { setOnboardingCodeResponse, setProgramConsentRequired } from '../actions'
import { checkOnboardingCodeRequest, consentToProgramRequest } from '../requests'
import { getCheckedProgram } from '../selectors'

jest.mock('@/core/navigation/globalNavigation')

const PROMPT = 'SUCCESS_INVITE_CODE_MODAL'
const programData = { programId: '12', name: 'Living well', country: 'US' } as const
const checked = setOnboardingCodeResponse({ codeStatus: 'codeValid', programData })

async function run(actions: { type: string }[], answers: Record<string, Answer> = {}) {
  const given: Record<string, Answer> = {
    current: { body: { email: ANN } },
    'unconsented-projects': { body: [] },
    ...answers,
  }
  const calls = fakeHttp(({ path }) => given[path.split('/').at(-1)!] ?? {})
  const store = createSignedInStore()
  actions.forEach((action) => store.dispatch(action))
  await settled()
  return { store, state: store.getState(), calls }
}

beforeEach(() => {
  forgetEverything()
  jest.clearAllMocks()
})

test('a valid code of a signed-in user prompts, and leaves role and country alone', async () => {
  const { state } = await run([checkOnboardingCodeRequest({ inviteCode: 'WELCOME1' })], {
    check: { body: { status: 'codeValid', programData } },
  })
  expect(state.modals.currentModal).toBe(PROMPT)
  expect(state.programmes.programConsentRequired).toBe(false)
  expect(state.user.role).toBe('')
  expect(state.completeProfile.selectedTerritory).not.toBe('US')
  expect(globalNavigate).not.toHaveBeenCalled()
})

test.each([
  ['nothing waits', [], [], null],
  ['an invitation waits', [], [programData], PROMPT],
  ['a checked code waits', [checked], [], PROMPT],
  ['the sign-up is about to ask', [checked, setProgramConsentRequired(true)], [programData], null],
])('the prompt at a return to the app: %s', async (_, before, body, modal) => {
  const { state } = await run([...before, appBecameActive()], {
    'unconsented-projects': { body },
  })
  expect(state.modals.currentModal).toBe(modal)
  expect(globalNavigate).not.toHaveBeenCalled()
})

test('the prompt goes once the invitation was answered on another phone', async () => {
  const invited = await run([appBecameActive()], {
    'unconsented-projects': { body: [programData] },
  })
  fakeHttp(({ path }) => ({ body: path.endsWith('current') ? { email: ANN } : [] }))
  invited.store.dispatch(appBecameActive())
  await settled()
  expect(invited.store.getState().modals.currentModal).toBeNull()
})

describe('an answer', () => {
  const consent = consentToProgramRequest({ programId: '12', consentGiven: true, inviteCode: 'A' })

  test('that the backend refuses does not hold the user', async () => {
    const { state, calls } = await run([checked, consent], {
      current: { body: { email: ANN, userRole: 'PATIENT' } },
      'manage-consent': { status: 400 },
    })
    expect(calls[0].body).toEqual({ projectId: '12', consentGiven: true, code: 'A' })
    expect(globalNavigate).toHaveBeenCalledWith(Route.DiagnosisDetails)
    expect(getCheckedProgram(state)).toBe(false)
  })

  test.each([
    [true, 200, 'consentedToProgram'],
    [false, 200, 'consentedDeniedToProgram'],
    [true, 400, 'consentedGivenToProgramFailed'],
    [false, 400, 'consentedDeniedToProgramFailed'],
  ])('of %s that meets a %i is reported as %s', async (consentGiven, status, eventName) => {
    const events = listenToEvents()
    const answer = consentToProgramRequest({ ...consent.payload, consentGiven })
    await run([checked, answer], { 'manage-consent': { status } })
    expect(events).toEqual([[eventName, expect.objectContaining({ 'Program ID': '12' })]])
  })

  test('after which the projects don’t arrive can be given again', async () => {
    const { state } = await run([checked, consent], { current: { status: 500 } })
    expect(globalNavigate).not.toHaveBeenCalled()
    expect(getCheckedProgram(state)).toEqual(programData)
  })
})

test.each([
  ['kelbrin', true],
  [Route.Track, false],
] as const)('a link to %s asks for the partner hospital’s consent: %s', async (route, isAsked) => {
  const { state } = await run([navigateToBranchLink({ route, parameter: '' })])
  expect(state.user.kelbrinConsentModalVisible).toBe(isAsked)
})
