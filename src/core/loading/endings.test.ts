import { signinRequest } from '@/accounts/authentication/requests'
import { getUserDetailsRequest } from '@/accounts/user/requests'
import type { Answer, Call } from '@test/fakeHttp'
import { fakeHttp } from '@test/fakeHttp'
import { forgetEverything, network, secureStore } from '@test/phoneServices'
import { settled } from '@test/settled'
import { ANN, createSignedInStore } from '@test/signedInStore'
import { logUserOut } from '../signIn/actions'
import { stateRestored } from '../storedState/actions'
import { getActiveRequests } from './selectors'

type Store = ReturnType<typeof createSignedInStore>
type Ending = {
  answerTo: (call: Call) => Answer | Promise<Answer>
  before?: (store: Store) => void
  meanwhile?: (store: Store) => void
}

const ann = { email: ANN, firstName: 'Ann' }
const tokens = { accessToken: 'access-2', refreshToken: 'refresh-2' }
const refused = (msg: string, expiredTokenType = 'access'): Answer => ({
  status: 401,
  body: { msg, expiredTokenType },
})
const isRefresh = ({ path }: Call) => path === 'api/v1/auth/refresh'
const expired = (refreshed: Answer) => (call: Call) => {
  if (isRefresh(call)) return refreshed
  return call.token === 'access-2' ? { body: ann } : refused('Token has expired')
}
const later = () => new Promise<Answer>((resolve) => setTimeout(resolve, 10, { body: ann }))
const signOut = (store: Store) => store.dispatch(logUserOut())

const endings: Record<string, Ending> = {
  'an answer': { answerTo: () => ({ body: ann }) },
  'an empty answer': { answerTo: () => ({ body: '' }) },
  'an answer that the state cannot take in': { answerTo: () => ({ body: { user: { email: 5 } } }) },
  'a refusal': { answerTo: () => ({ status: 422, body: { msg: 'No' } }) },
  'a failure of the backend': { answerTo: () => ({ status: 500, body: '' }) },
  'a downtime': { answerTo: () => ({ status: 503 }) },
  'a broken connection': { answerTo: () => Promise.reject(new Error('broken')) },
  'no connection': { answerTo: later, before: () => (network.isConnected = false) },
  'a sign-out on the way': { answerTo: later, meanwhile: signOut },
  'a renewed token': { answerTo: expired({ body: tokens }) },
  'a failed renewal of the token': { answerTo: expired({ status: 500 }) },
  'an empty renewal of the token': { answerTo: expired({ body: '' }) },
  'a token that stays refused': {
    answerTo: (call) => (isRefresh(call) ? { body: tokens } : refused('Token has expired')),
  },
  'a revoked session': { answerTo: () => refused('Token has been revoked', 'refresh') },
  'a sign-out in place of the password': {
    answerTo: () => refused('Token has expired', 'refresh'),
    meanwhile: signOut,
  },
  'the password given again': {
    answerTo: (call) => {
      if (call.path === 'api/v2/auth/login') return { body: tokens }
      return expired(refused('Token has expired', 'refresh'))(call)
    },
    meanwhile: (store) => store.dispatch(signinRequest({ email: ANN, password: 'secret' })),
  },
  'a token of nobody who is signed in': {
    answerTo: () => refused('Signature verification failed'),
    before: (store) => store.dispatch(stateRestored({ user: { isAuthenticated: false } })),
  },
  'a secure store that fails': {
    answerTo: () => refused('Token has expired'),
    before: () => {
      jest
        .spyOn(secureStore, 'getKey')
        .mockResolvedValueOnce('access-1')
        .mockRejectedValueOnce(new Error('locked'))
    },
  },
}

const requests = {
  "the user's details": getUserDetailsRequest(),
  'a sign-in': signinRequest({ email: ANN, password: 'secret' }),
}

beforeEach(() => {
  forgetEverything()
  jest.restoreAllMocks()
})

describe.each(Object.entries(requests))('%s', (_, request) => {
  test.each(Object.entries(endings))(
    '%s ends the wait',
    async (__, { answerTo, before, meanwhile }) => {
      fakeHttp(answerTo)
      const store = createSignedInStore()
      before?.(store)
      store.dispatch(request)
      expect(getActiveRequests(store.getState())).toContain(request.type.replace('_REQUEST', ''))

      await settled()
      meanwhile?.(store)
      await settled()
      expect(getActiveRequests(store.getState())).toEqual([])
    },
  )
})
