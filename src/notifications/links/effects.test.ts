import { getUserDetailsRequest } from '@/accounts/user/requests'
import { globalIsAt, globalNavigate } from '@/core/navigation/globalNavigation'
import { logUserOut } from '@/core/signIn/actions'
import { buildSettings } from '@/platform/buildSettings'
import type { BranchOpenParams } from '@/platform/deepLinks/types'
import { device } from '@/platform/device'
import { openLink } from '@/platform/links'
import { fakeHttp } from '@test/fakeHttp'
import { forgetEverything } from '@test/phoneServices'
import { settled } from '@test/settled'
import { ANN, createSignedInStore } from '@test/signedInStore'
import { allowBranchNavigation, receivedBranchLink } from './actions'
import { getInviteCode } from './linkForms'

jest.mock('@/core/navigation/globalNavigation')
jest.mock('@/platform/links')

const INVITE = 'https://links.test/invite'
const SCHEDULE = 'ScheduleStackNavigator'

const plain = (link: string) =>
  receivedBranchLink({ params: { '+non_branch_link': link }, uri: link })
const hosted = (params: BranchOpenParams) =>
  receivedBranchLink({
    params: { '+clicked_branch_link': true, ...params },
    uri: 'https://links.test/a1',
  })

let store: ReturnType<typeof createSignedInStore>
let calls: ReturnType<typeof fakeHttp>

/** All that the actions lead to: screens, other apps and requests. */
async function outcomeOf(...actions: Parameters<typeof store.dispatch>[0][]) {
  for (const action of actions) store.dispatch(action)
  await settled()
  const opened = [globalNavigate, openLink].flatMap((open) => jest.mocked(open).mock.calls.flat())
  return [...opened, ...calls.map(({ path }) => path)]
}

beforeEach(() => {
  forgetEverything()
  jest.clearAllMocks()
  buildSettings.INVITE_CODE_LINK = INVITE
  device.os = 'ios'
  calls = fakeHttp(() => ({ body: { email: ANN, userRole: 'CARER' } }))
  store = createSignedInStore()
})

test.each([
  ['ios', plain('torvanel://mycare'), [SCHEDULE]],
  ['android', plain('dorrowbank://mycare/more/still'), [SCHEDULE]],
  ['ios', plain('OSTIVA://mycare'), [SCHEDULE]],
  ['ios', plain('ostiva://content/faq/x'), ['Content', expect.stringMatching(/faq$/)]],
  ['ios', plain('ostiva://content/..'), []],
  ['ios', plain('ostiva://toString'), []],
  ['ios', plain('ostiva:x'), []],
  ['android', plain('Torvanel:/x'), []],
  ['ios', plain('https://example.org/'), ['https://example.org/']],
  ['android', plain('https://example.org/'), []],
  ['android', hosted({ $deeplink_path: 'mycare' }), [SCHEDULE]],
  ['ios', hosted({}), []],
  ['ios', receivedBranchLink({ uri: null }), []],
  [
    'ios',
    hosted({ '~referring_link': `${INVITE}?code=WELCOME1`, $deeplink_path: 'mycare' }),
    ['api/v1/auth/onboarding-code/check'],
  ],
])('on %s, %j leads to %j', async (os, link, outcome) => {
  device.os = os
  expect(await outcomeOf(allowBranchNavigation(), link)).toEqual(outcome)
})

test.each([
  ['mycare', true],
  ['log', false],
  ['article/17', false],
])('while a medication is being added, a link to %s opens at once: %s', async (path, opens) => {
  jest.mocked(globalIsAt).mockReturnValue(true)
  fakeHttp(() => ({ body: { articleId: '17' } }))
  await outcomeOf(allowBranchNavigation(), plain(`ostiva://${path}`))
  expect(jest.mocked(globalNavigate).mock.calls.length > 0).toBe(opens)
  const asked = store.getState().modals.currentModal === 'QUIT_CONFIGURE_MEDICATION_MODAL'
  expect(asked).toBe(!opens)
  jest.mocked(globalIsAt).mockReset()
})

test.each([
  [undefined, true],
  [{ isAfterAuthenticationFlow: true }, false],
])('a waiting link opens after the details asked for with %j: %s', async (asked, isOpened) => {
  expect(await outcomeOf(plain('ostiva://mycare'))).toEqual([])
  await outcomeOf(getUserDetailsRequest(asked))
  expect((await outcomeOf()).includes(SCHEDULE)).toBe(isOpened)
  expect(store.getState().branch).toEqual({
    route: false,
    parameter: '',
    fallbackRoute: '',
    allowedToNavigate: true,
  })
})

test('signed out, a link is dropped and fetches nothing', async () => {
  await outcomeOf(allowBranchNavigation(), logUserOut())
  calls.length = 0
  expect(await outcomeOf(plain('ostiva://content/faq'))).toEqual([])
  expect(store.getState().branch.route).toBe(false)
})

test.each([
  [INVITE, `${INVITE}?from=sms&code=AB12?x`, 'AB12'],
  [INVITE, `${INVITE}/code/AB12`, null],
  [INVITE, 'https://elsewhere.test/?code=AB12', null],
  ['', 'https://elsewhere.test/?code=AB12', null],
])('with invitations at "%s", %s holds the code %s', (prefix, link, code) => {
  buildSettings.INVITE_CODE_LINK = prefix
  expect(getInviteCode(link)).toBe(code)
})
