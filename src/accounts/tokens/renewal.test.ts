import { GENERAL_ERROR_MESSAGE } from '@/core/errors/messages'
import { getErrorMessage } from '@/core/errors/selectors'
import { globalIsAt, globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { IN_BACKGROUND } from '@/core/requests/steering'
import type { RequestAction } from '@/core/requests/types'
import { logUserOut } from '@/core/signIn/actions'
import { fakeHttp } from '@test/fakeHttp'
import type { Answer, Call } from '@test/fakeHttp'
import { lateAnswer } from '@test/lateAnswer'
import { forgetEverything } from '@test/phoneServices'
import { settled } from '@test/settled'
import { ANN, createSignedInStore } from '@test/signedInStore'
import { startBiometryCheck } from '../user/actions'
import { getUserProjectsRequest } from '../user/requests'

const refused = (msg: string, expiredTokenType: string): Answer => ({
  status: 401,
  body: { msg, expiredTokenType },
})
const isRefresh = ({ path }: Call) => path === 'api/v1/auth/refresh'

/** A backend whose refresh tokens each serve once. It refuses the first renewals if it is told to. */
function startService(refusals: number) {
  let valid = 1
  const firstRenewal = lateAnswer()
  const calls = fakeHttp(async (call) => {
    if (!isRefresh(call)) {
      return call.token === `access-${valid}` && valid > 1
        ? { body: { email: ANN } }
        : refused('Token has expired', 'access')
    }
    await firstRenewal.answer
    if (refusals > 0) {
      refusals -= 1
      return refused('Signature verification failed', 'refresh')
    }
    if (call.token !== `refresh-${valid}`) return refused('Token has been revoked', 'refresh')
    valid += 1
    return { body: { accessToken: `access-${valid}`, refreshToken: `refresh-${valid}` } }
  })
  return { calls, answerRenewals: firstRenewal.give }
}

jest.mock('@/core/navigation/globalNavigation')

beforeEach(() => {
  forgetEverything()
  jest.clearAllMocks()
  jest.mocked(globalIsAt).mockReturnValue(true)
})

const nextScreen = Route.SettingsAccountDetails
const check = startBiometryCheck({ email: ANN, nextScreen })
const onEnd = jest.fn()
const request = getUserProjectsRequest({ onEnd })

test.each<[string, RequestAction[], number, number]>([
  ['a check serves the requests that come meanwhile', [check, request, request], 0, 1],
  [
    'a renewal under way serves as a check: it has just asked for the finger',
    [request, check],
    0,
    1,
  ],
  ['a check that is given up leaves the requests to one of their own', [check, request], 1, 2],
])('%s', async (_, actions, checksGivenUp, renewals) => {
  const { calls, answerRenewals } = startService(checksGivenUp)
  const store = createSignedInStore()
  for (const action of actions) {
    store.dispatch(action)
    await settled()
  }
  answerRenewals()
  for (let turn = 0; turn < 5; turn += 1) await settled()

  expect(calls.filter(isRefresh)).toHaveLength(renewals)
  expect(store.getState().user.isAuthenticated).toBe(true)
  expect(onEnd.mock.calls.flat()).not.toContain(false)
  expect(onEnd).toHaveBeenCalled()
  expect(jest.mocked(globalNavigate).mock.calls).toEqual(checksGivenUp ? [] : [[nextScreen]])
})

test('whoever signs out is asked for no finger by a check that was waiting', async () => {
  const { calls, answerRenewals } = startService(0)
  const store = createSignedInStore()
  for (const action of [request, check, logUserOut()]) {
    store.dispatch(action)
    await settled()
  }
  answerRenewals()
  await settled()
  expect(calls.filter(isRefresh)).toHaveLength(1)
  expect(globalNavigate).not.toHaveBeenCalled()
})

test.each([
  ['told to whoever waits for the answer', undefined, GENERAL_ERROR_MESSAGE],
  ['no matter to a user who has only returned to the app', IN_BACKGROUND, undefined],
])('a renewal that fails is %s', async (_, manner, message) => {
  fakeHttp((call) => (isRefresh(call) ? { status: 500 } : refused('Token has expired', 'access')))
  const store = createSignedInStore()
  store.dispatch(getUserProjectsRequest(manner))
  for (let turn = 0; turn < 5; turn += 1) await settled()
  expect(getErrorMessage(store.getState())).toBe(message)
})
