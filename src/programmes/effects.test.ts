import { fakeHttp } from '@test/fakeHttp'
import type { Answer } from '@test/fakeHttp'
import { forgetEverything } from '@test/phoneServices'
import { settled } from '@test/settled'
import { createSignedOutStore } from '@test/signedOutStore'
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

test('a valid code settles the role and the country', async () => {
  const programData = { programId: '12', name: 'Living well', country: 'US' }
  const store = await checkCode({ body: { status: 'codeValid', programData } })
  const { user, completeProfile } = store.getState()
  expect([user.role, completeProfile.selectedTerritory]).toEqual(['PATIENT', 'US'])
  expect(getIsProgramInvitePending(store.getState())).toBe(true)
})
