import type { Instant } from '@/core/time/instants'
import { nextSignInStep } from './nextSignInStep'

const now = '2026-03-02T09:30:00Z' as Instant
const later = '2026-03-02T09:30:01Z' as Instant
const newcomer = { isAuthenticated: false, hasAlreadyVerifiedViaOtp: false }

test.each([
  ['an expired password is renewed first', { passwordExpireDate: now }, {}, 'updatePassword'],
  ['a known phone gets a code', { phoneNumberVerified: true }, {}, 'reverifyByPhone'],
  ['a new phone is entered', { passwordExpireDate: later }, {}, 'enterMobileNumber'],
  [
    'who once entered a code here gets one by e-mail',
    {},
    { hasAlreadyVerifiedViaOtp: true },
    'reverifyByEmail',
  ],
  [
    'a known phone gets a code, also where one was entered before',
    { phoneNumberVerified: true },
    { hasAlreadyVerifiedViaOtp: true },
    'reverifyByPhone',
  ],
  ['who is signed in stays', { phoneNumberVerified: true }, { isAuthenticated: true }, 'stay'],
  [
    'who is signed in stays, also with an expired password',
    { passwordExpireDate: now },
    { isAuthenticated: true },
    'stay',
  ],
])('%s', (_, user, session, step) => {
  const answer = { user: { email: 'ann@example.org', ...user } }
  expect(nextSignInStep(answer, { ...newcomer, ...session, now: new Date(now) })).toBe(step)
})
