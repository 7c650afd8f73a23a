import type { SignInResponse } from '@/accounts/authentication/types'
import type { Account, State } from '@backend/core/state'
import { issueTokens } from '@backend/core/tokens'

/** What a right password, or a new one, is answered with. */
export const signInAnswer = (state: State, account: Account): SignInResponse => ({
  ...issueTokens(state, account),
  userId: account.id,
  user: {
    email: account.record.email,
    phoneNumber: account.record.phoneNumber,
    phoneNumberVerified: account.phoneNumberVerified,
    passwordExpireDate: account.passwordExpireDate,
  },
})
