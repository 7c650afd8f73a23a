import { getErrorMessage } from '@/core/errors/selectors'
import {
  getFitBitPermissionState,
  getIsFitBitBeingAuthenticated,
} from '@/core/permissions/selectors'
import { anotherUserSignedIn, logUserOut } from '@/core/signIn/actions'
import { stateRestored } from '@/core/storedState/actions'
import { MINUTE } from '@/core/time/durations'
import { openAuthorisationPage } from '@/platform/authorisationPage'
import { buildSettings } from '@/platform/buildSettings'
import { crashReporting } from '@/platform/crashReporting'
import { fakeHttp } from '@test/fakeHttp'
import type { Answer } from '@test/fakeHttp'
import { lateAnswer } from '@test/lateAnswer'
import { forgetEverything } from '@test/phoneServices'
import { senderTo } from '@test/senderTo'
import { settled } from '@test/settled'
import { ANN, createSignedInStore } from '@test/signedInStore'
import { authorizeFitBit, fitbitLinkOpened } from './actions'
import { readFitbitAnswer } from './authorisation'

jest.mock('@/platform/authorisationPage')

const WAY_BACK = 'https://links.test/fitbit'
const strangersLink = fitbitLinkOpened({ link: `${WAY_BACK}?code=his#_=_` })

/** The link back from the page of consent that was opened last. */
function linkBack() {
  const [address] = jest.mocked(openAuthorisationPage).mock.lastCall!
  const state = new URL(address).searchParams.get('state')
  return fitbitLinkOpened({ link: `${WAY_BACK}?code=abc&state=${state}#_=_` })
}

beforeEach(() => {
  forgetEverything()
  Object.assign(buildSettings, {
    FITBIT_AUTH_PAGE: 'https://fitbit.test/authorize',
    FITBIT_CLIENT_ID: 'A1',
    FITBIT_AUTH_LINK: WAY_BACK,
  })
})

test.each([
  ['ios', '?state=1&code=a%2Fb', 'a/b'],
  ['ios', '?code=abc#_=_', 'abc'],
  ['android', '?code=abc#_=_', 'abc'],
  ['android', '?code=abc', null],
  ['ios', '?error=access_denied', null],
  ['ios', '', null],
])('on %s the ending %j carries the code %j', (os, ending, code) =>
  expect(readFitbitAnswer(WAY_BACK + ending, os).code).toBe(code),
)

test('no other link carries a code, nor any in a build without the setting', () => {
  expect(readFitbitAnswer('https://links.test/invite?code=abc').code).toBeNull()
  buildSettings.FITBIT_AUTH_LINK = ''
  expect(readFitbitAnswer(`${WAY_BACK}?code=abc`).code).toBeNull()
})

function start(answerToCode: Answer | Promise<Answer> = {}) {
  const calls = fakeHttp(({ path }) => {
    if (path.endsWith('fitbit/token')) return answerToCode
    return { body: path.includes('logs') ? [] : { email: ANN } }
  })
  const store = createSignedInStore()
  const send = senderTo(store)
  const codes = () => calls.filter(({ path }) => path.endsWith('fitbit/token'))
  return { calls, store, send, codes }
}

test('a consent survives the end of the app, connects once, and brings the steps', async () => {
  await start().send(authorizeFitBit())
  expect(openAuthorisationPage).toHaveBeenLastCalledWith(
    expect.stringContaining(
      'https://fitbit.test/authorize?client_id=A1&response_type=code&scope=heartrate%20weight%20activity%20profile%20sleep&redirect_uri=https%3A%2F%2Flinks.test%2Ffitbit&expires_in=31536000&state=',
    ),
  )

  const { send, calls, store } = start()
  await send(strangersLink, linkBack(), linkBack())
  expect(calls.slice(0, 4)).toMatchObject([
    { path: 'api/v1/integrations/fitbit/token', body: { code: 'abc' } },
    { path: 'api/v1/current', body: { stepsFitbitEnabled: true } },
    { path: 'api/v1/integrations/fitbit/log-data' },
    { path: 'api/v1/logs/types' },
  ])
  expect(getFitBitPermissionState(store.getState())).toBe('GRANTED')

  await send(anotherUserSignedIn())
  expect(getFitBitPermissionState(store.getState())).toBe('NOT_SET')
})

test('the switch is busy until the request ends, also when it ends without an answer', async () => {
  const late = lateAnswer<Answer>()
  const { send, store } = start(late.answer)
  await send(authorizeFitBit())
  await send(linkBack())
  expect(getIsFitBitBeingAuthenticated(store.getState())).toBe(true)
  late.give({ text: '' })
  await settled()
  expect(getIsFitBitBeingAuthenticated(store.getState())).toBe(false)
})

test('a code is ignored unless this sign-in has asked for it, not long ago', async () => {
  const { send, codes } = start()
  await send(strangersLink, authorizeFitBit(), strangersLink)
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 20 * MINUTE)
  await send(linkBack())
  now.mockRestore()
  await send(authorizeFitBit(), logUserOut(), linkBack())
  const next = start()
  await next.send(authorizeFitBit())
  await next.send(stateRestored({ user: { isAuthenticated: false } }), linkBack())
  expect([...codes(), ...next.codes()]).toEqual([])
})

test.each([400, 500])(
  'a modal tells of a failure with %i, and no toast covers it',
  async (status) => {
    const { send } = start({ status })
    await send(authorizeFitBit())
    const state = await send(linkBack())
    expect(state.modals.currentModal).toBe('FITBIT_ERROR_MODAL')
    expect(getErrorMessage(state)).toBeUndefined()
  },
)

test('a page that does not open is reported, and no code is awaited', async () => {
  const report = jest.spyOn(crashReporting, 'captureException')
  jest.spyOn(console, 'log').mockImplementationOnce(() => {})
  jest.mocked(openAuthorisationPage).mockRejectedValueOnce(new Error('No browser'))
  const { send, codes } = start()
  await send(authorizeFitBit())
  await send(linkBack())
  expect(report).toHaveBeenCalledWith(new Error('No browser'), {
    level: 'warning',
    tags: { flow: 'FirBit auth' },
  })
  expect(codes()).toEqual([])
})
