import { globalIsAt, globalNavigate } from '@/core/navigation/globalNavigation'
import { Route } from '@/core/navigation/routes'
import { fakeHttp } from '@test/fakeHttp'
import { forgetEverything } from '@test/phoneServices'
import { settled } from '@test/settled'
import { ANN, createSignedInStore, storedAccessToken } from '@test/signedInStore'
import { getUserEmail } from '../user/selectors'
import { resetPasswordRequest, setNewPasswordRequest, verifyCodeRequest } from './requests'

jest.mock('@/core/navigation/globalNavigation')

beforeEach(() => {
  forgetEverything()
  jest.clearAllMocks()
})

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

const newPassword = { email: ANN, resetCode: '1234', password: 'a', confirmPassword: 'a' }

test.each([
  [
    resetPasswordRequest({ email: ANN }),
    Route.SettingsResetPasswordEnterEmail,
    Route.SettingsResetPasswordVerifyResetCode,
  ],
  [
    verifyCodeRequest({ email: ANN, resetCode: '1234' }),
    Route.SettingsResetPasswordVerifyResetCode,
    Route.SettingsResetPasswordEnterNewPassword,
  ],
  [
    setNewPasswordRequest(newPassword),
    Route.SettingsResetPasswordEnterNewPassword,
    Route.SettingsPersonalDetailsSecurity,
  ],
])('%j leads on from %s to %s, and from nowhere else', async (request, step, next) => {
  fakeHttp(() => ({ body: {} }))
  for (const [here, opened] of [
    [Route.LogTemperature, []],
    [step, [[next]]],
  ] as const) {
    jest.mocked(globalIsAt).mockImplementation((...screens) => screens.includes(here))
    createSignedInStore().dispatch(request)
    await settled()
    expect(jest.mocked(globalNavigate).mock.calls).toEqual(opened)
  }
})
