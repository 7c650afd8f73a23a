import { fakeHttp } from '@test/fakeHttp'
import { forgetEverything } from '@test/phoneServices'
import { settled } from '@test/settled'
import { ANN, createSignedInStore, storedAccessToken } from '@test/signedInStore'
import { getUserEmail } from '../user/selectors'
import { resetPasswordRequest, setNewPasswordRequest } from './requests'

beforeEach(forgetEverything)

test.each([
  ['Ann@Example.org', 'access-new'],
  ['bob@example.org', 'access-1'],
])('after Ann resets the password of %s, her session has the token %s', async (email, token) => {
  fakeHttp(() => ({ body: { accessToken: 'access-new', userId: 2, user: { email } } }))
  const store = createSignedInStore()
  store.dispatch(resetPasswordRequest({ email }))
  await settled()
  store.dispatch(
    setNewPasswordRequest({ email, resetCode: '1234', password: 'a', confirmPassword: 'a' }),
  )
  await settled()
  expect(getUserEmail(store.getState())).toBe(ANN)
  expect(storedAccessToken(ANN)).toBe(token)
})
