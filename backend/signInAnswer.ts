import type { SignInResponse } from '../src/accounts/authentication/types'
import type { Account, State } from './state'
import { issueTokens } from './tokens'

/** What a right password, or a new one, is answered with. */
export const signInAnswer = (state: State, account: Account): SignInResponse => ({
  ...issueTokens(state, account.record.email),
  userId: account.id,
  user: {
    email: account.record.email,
    phoneNumber: account.record.phoneNumber,
    phoneNumberVerified: account.phoneNumberVerified,
    passwordExpireDate: account.passwordExpireDate,
  },
})
