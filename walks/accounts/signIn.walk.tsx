import { screen } from '@testing-library/react-native'

import { getUserProjectsRequest } from '@/accounts/user/requests'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import { patients } from '@backend/accounts/patients'
import { arriveAt, press, pressBackKey, see, type, wait } from '@walks/support/person'
import { sensor } from '@walks/support/phoneMemory'
import { walk } from '@walks/support/walk'

const { email, password } = patients.demo
const NEW_PASSWORD = 'Better2remember!'

async function givePassword() {
  await press(/Already have/, 'link')
  // As a keyboard's suggestion writes it.
  await type('Email', `${email} `)
  await type('Password', password)
  await press('Continue')
}

async function chooseNewPassword() {
  await type('New password', NEW_PASSWORD)
  await type('Confirm password', NEW_PASSWORD)
  await press('Update password')
}

walk('a patient signs in with password and code', async ({ control }) => {
  await givePassword()
  await press('Send code')
  await see(/Enter the 4-digit code/)
  await type('Type code', await control.code(email))
  await press('Confirm')
  await arriveAt(StackNavigatorRoute.Dashboard)
})

walk('a forgotten password is replaced by a code from the mailbox', async ({ control }) => {
  await press(/Already have/, 'link')
  await type('Email', email)
  await type('Password', 'not-the-password')
  await press('Forgot your password?', 'link')
  await press('Confirm')
  await press('Next')
  await type(/code/i, await control.code(email))
  await press('Confirm code')
  await chooseNewPassword()
  await arriveAt(Route.SignIn)
  expect(await screen.findByLabelText('Email')).toHaveDisplayValue(email)
  expect(await screen.findByLabelText('Password')).toHaveDisplayValue('')
  expect((await control.account(email)).password).toBe(NEW_PASSWORD)
})

walk(
  'the back key does not lead out of the renewal of an expired password',
  async ({ control }) => {
    await control.changeAccount(email, { passwordExpireDate: '2026-01-01T00:00:00Z' })
    await givePassword()
    await arriveAt(Route.UpdatePassword)
    await pressBackKey()
    await wait()
    await chooseNewPassword()
    await see('Password changed successfully!')
  },
)

walk(
  'a finger that was refused at the renewal of the session is asked for again',
  async ({ control, dispatch, getState }) => {
    await wait()
    Object.assign(sensor, { isPresent: true, isFingerGiven: false })
    await control.changeTokens('access', 'expire')
    await dispatch(getUserProjectsRequest())
    await see('Session timed out')

    sensor.isFingerGiven = true
    await control.forgetRequests()
    await press('Authenticate')
    await wait()
    expect(await control.requests()).toEqual(
      expect.arrayContaining(['POST /api/v1/auth/refresh', 'GET /api/v1/current']),
    )
    expect(getState().modals.modalsList).toEqual([])
  },
  { signedInAs: 'empty', stored: { settings: { usersWithBiometrics: [patients.empty.email] } } },
)

walk(
  'a stored session whose address cannot be read gives way to the sign-in',
  async ({ getState }) => {
    await arriveAt(Route.SignIn)
    await wait()
    expect(getState().modals.modalsList).toEqual([])
  },
  { signedInAs: 'empty', stored: { user: { email: null } } },
)
