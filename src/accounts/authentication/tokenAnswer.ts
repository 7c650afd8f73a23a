import { boolean, date, id, only, record, text, word } from '@/core/reading/readers'
import type { SignInResponse } from './types'

type SignedInUser = NonNullable<SignInResponse['user']>

const aUser = record<SignedInUser>(
  { email: word },
  { phoneNumber: text, phoneNumberVerified: boolean, passwordExpireDate: date },
)

export const aSignIn = record<SignInResponse>(
  {},
  { accessToken: word, refreshToken: word, userId: id, user: aUser },
)

/** Only an access token proves that the backend has let the user in. */
export const tokenAnswer = { reads: only(aSignIn, ({ accessToken }) => !!accessToken) }
