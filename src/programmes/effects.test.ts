import { fakeHttp } from '@test/fakeHttp'
import type { Answer } from '@test/fakeHttp'
import { forgetEverything } from '@test/phoneServices'
import { settled } from '@test/settled'
import { createSignedOutStore } from '@test/signedOutStore'
import { listenToEvents } from '@test/toldEvents'
import { checkOnboardingCodeRequest } from './requests'
import { getIsProgramInvitePending } from './selectors'

async function checkCode(answer: Answer) {
  fakeHttp(() => answer)
  const store = createSignedOutStore()
  store.dispatch(checkOnboardingCodeRequest({ inviteCode: 'WELCOME1' }))
  await settled()
  return store
}

beforeEach(forgetEverything)

test.each([
  ['a wrong code', 400, 'codeInvalid', true],
  ['an expired code', 400, 'codeExpired', true],
  ['too many attempts', 429, undefined, false],
])('%s is explained, and no toast adds to it', async (_, httpStatus, status, mayTryAgain) => {
  const store = await checkCode({ status: httpStatus, body: { status } })
  const { modals, programmes, error } = store.getState()
  expect(modals.currentModal).toBe('ERROR_PROGRAM_CODE_MODAL')
  expect(programmes.onboardingCodeResponse).toMatchObject({
    codeStatus: status ?? 'codeInvalid',
    remainingAttempts: mayTryAgain,
  })
  expect(error.message).toBeUndefined()
})

test.each([
  [400, 'codeInvalid', 'openInvalidProgramCodePopup', true],
  [400, 'inviteInvalid', 'openInvalidProgramCodePopup', true],
  [429, undefined, 'openInvalidProgramCodePopup', false],
  [400, 'codeExpired', 'openExpiredProgramCodePopup', undefined],
  [400, 'inviteExpired', 'openExpiredInvitePopup', undefined],
])('%i %s is reported as %s', async (httpStatus, status, eventName, mayTryAgain) => {
  const events = listenToEvents()
  await checkCode({ status: httpStatus, body: { status } })
  expect(events.map(([name, properties]) => [name, properties['Remaining Attempts']])).toEqual([
    [eventName, mayTryAgain],
  ])
})

test('a valid code without its programme is told as a failure', async () => {
  const { error } = (await checkCode({ body: { status: 'codeValid' } })).getState()
  expect(error.message).toBe('app.general.errors.GENERAL_ERROR_MESSAGE')
})

test('a valid code settles the role and the country', async () => {
  const programData = { programId: '12', name: 'Living well', country: 'US' }
  const store = await checkCode({ body: { status: 'codeValid', programData } })
  const { user, completeProfile } = store.getState()
  expect([user.role, completeProfile.selectedTerritory]).toEqual(['PATIENT', 'US'])
  expect(getIsProgramInvitePending(store.getState())).toBe(true)
})
