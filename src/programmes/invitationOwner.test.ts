import { signinRequest } from '@/accounts/authentication/requests'
import { userAskedToSignOut } from '@/core/signIn/actions'
import { fakeHttp } from '@test/fakeHttp'
import { forgetEverything } from '@test/phoneServices'
import { settled } from '@test/settled'
import { ANN, createSignedInStore } from '@test/signedInStore'
import { setCurrentInviteCode } from './actions'
import { getCurrentInviteCode } from './selectors'

const BOB = 'bob@example.org'
const signIn = (email: string) => signinRequest({ email, password: 'secret' })
const steps = {
  code: setCurrentInviteCode('WELCOME1'),
  out: userAskedToSignOut(),
  ann: signIn(ANN),
  annRenamed: signIn('ann.lee@example.org'),
  bob: signIn(BOB),
}

beforeEach(forgetEverything)

test.each<[string, (keyof typeof steps)[], boolean]>([
  ['the same patient finds it again', ['code', 'out', 'ann'], true],
  ['also under a new address', ['code', 'out', 'annRenamed'], true],
  ['the next user does not', ['code', 'out', 'bob'], false],
  ['a code entered since the sign-out is the newcomer’s', ['out', 'code', 'bob'], true],
  ['and nobody else’s, with no sign-out between', ['out', 'code', 'bob', 'ann'], false],
])('an invitation on Ann’s phone: %s', async (_, names, isKept) => {
  fakeHttp(({ body }) => ({
    body: { accessToken: 'access', userId: JSON.stringify(body ?? {}).includes(BOB) ? 2 : 1 },
  }))
  const store = createSignedInStore()
  for (const name of names) {
    store.dispatch(steps[name])
    await settled()
  }
  expect(getCurrentInviteCode(store.getState())).toBe(isKept ? 'WELCOME1' : '')
})
