import { chooseTokenRoad } from './tokenRoads'

const expired = 'Token has expired'
const revoked = 'Token has been revoked'
const unverified = 'Signature verification failed'
const missing = 'Not enough segments'

const signedIn = { isAuthenticated: true, isRefresh: false }
const signedOut = { isAuthenticated: false, isRefresh: false }
const refresh = { isAuthenticated: true, isRefresh: true }

test.each([
  ['a request', unverified, undefined, signedIn, 'refresh', 'signatureVerificationFailed_Access'],
  ['a sign-in', unverified, undefined, signedOut, 'nothing', 'signatureVerificationFailed_Access'],
  [
    'a refresh',
    unverified,
    undefined,
    refresh,
    'reauthenticate',
    'signatureVerificationFailed_Refresh',
  ],
  ['a request', expired, 'access', signedIn, 'refresh', undefined],
  ['a sign-in', expired, 'access', signedOut, 'signOut', undefined],
  ['a refresh', expired, 'access', refresh, 'fail', undefined],
  ['a refresh', expired, 'refresh', refresh, 'reauthenticate', 'tokenExpired'],
  ['a request', expired, undefined, signedIn, 'reauthenticate', 'tokenExpired'],
  ['a request', revoked, 'access', signedIn, 'refresh', undefined],
  ['a sign-in', revoked, 'access', signedOut, 'signOut', undefined],
  ['a refresh', revoked, 'refresh', refresh, 'signOut', 'tokenRevoked'],
  ['a sign-in', revoked, undefined, signedOut, 'fail', 'tokenRevoked'],
  ['a request', missing, undefined, signedIn, 'refresh', undefined],
  ['a refresh', missing, undefined, refresh, 'reauthenticate', undefined],
])('%s, "%s" (%s), %j: %s', (_, msg, expiredTokenType, session, then, event) => {
  expect(chooseTokenRoad({ body: { msg, expiredTokenType }, ...session })).toEqual({ then, event })
})

test.each([
  ['another refusal', { msg: 'Wrong code', expiredTokenType: 'access' }, signedIn],
  ['an answer without a body', undefined, signedIn],
  ['a missing token before the sign-in', { msg: missing }, signedOut],
])('%s is no matter of tokens', (_, body, session) => {
  expect(chooseTokenRoad({ body, ...session })).toBeNull()
})
