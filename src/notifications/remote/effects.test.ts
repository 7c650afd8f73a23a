import { deepLinks } from '@/platform/deepLinks'
import { openLink } from '@/platform/links'
import { fakeHttp } from '@test/fakeHttp'
import { settled } from '@test/settled'
import { createSignedInStore } from '@test/signedInStore'
import { receivedRemotePushNotification } from './actions'

jest.mock('@/platform/deepLinks')
jest.mock('@/platform/links')

const SCHEDULE = expect.stringContaining('current/schedule')
const web_link = 'https://example.org/'

test.each<[unknown, unknown[]]>([
  [{ BN20Modal: true, EQ5DModal: 'yes' }, ['EQ5D_MODAL', SCHEDULE]],
  [{ EQ5DModal: 0, BN20Modal: 1 }, ['BN20_MODAL', SCHEDULE]],
  [
    { 'QLQ-C30': 1, 'FACT-G': 1, EQ5DModal: 1 },
    ['EQ5D_MODAL', 'QuestionnaireFACTG', SCHEDULE, SCHEDULE],
  ],
  [{ RKelbrinConsentModal: true }, ['consent']],
  [{ deep_link: 'ostiva://log', web_link }, ['ostiva://log']],
  [{ deep_link: '', web_link }, [web_link]],
  [{ deep_link: {}, web_link: 7 }, []],
  [null, []],
])('a push with %j opens %j', async (additionalData, expected) => {
  jest.clearAllMocks()
  const calls = fakeHttp(() => ({}))
  const store = createSignedInStore()
  store.dispatch(receivedRemotePushNotification({ notification: { additionalData } }))
  await settled()

  const { modals, branch, user } = store.getState()
  const outcome = [
    ...modals.modalsList,
    branch.route,
    user.kelbrinConsentModalVisible && 'consent',
    ...[deepLinks.openInApp, openLink].flatMap((open) => jest.mocked(open).mock.calls.flat()),
    ...calls.map(({ path }) => path),
  ]
  expect(outcome.filter(Boolean)).toEqual(expected)
})
