import { screen } from '@testing-library/react-native'
import { allowScreenCaptureAsync, preventScreenCaptureAsync } from 'expo-screen-capture'
import { Platform } from 'react-native'
import notifee from 'react-native-notify-kit'

import { getIsCurrentUserEnrolledWithBiometrics } from '@/accounts/biometrics/selectors'
import { setCompleteProfileData } from '@/accounts/profile/actions'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import { PRESS_WINDOW } from '@/ui/buttons/PrimaryButton'
import { patients } from '@backend/accounts/patients'
import {
  arriveAt,
  goTo,
  press,
  pressBackKey,
  pressTestId,
  see,
  type,
  wait,
} from '@walks/support/person'
import { sensor } from '@walks/support/phoneMemory'
import { walk } from '@walks/support/walk'

const { email, password } = patients.empty
const signedIn = { signedInAs: 'empty' } as const

const isBusy = (name: string) => screen.findByRole('button', { name, busy: true, disabled: true })

const seeSwitch = (name: string, checked: boolean) =>
  screen.findByRole('switch', { name, checked, disabled: false })

walk(
  'each row of the settings opens its screen',
  async () => {
    const rows = {
      'Privacy Policy': /text of the local stand-in/,
      EULA: /text of the local stand-in/,
      'Terms and Conditions': /text of the local stand-in/,
      'Country selection': 'UK/Ireland',
      'Language preferences': 'English US',
      'Contact us': 'support@example.org',
    }
    for (const [row, text] of Object.entries(rows)) {
      await goTo(Route.SettingsRoot)
      await press(row)
      await see(text)
    }
    await goTo(Route.SettingsRoot)
    expect(screen.queryByText('Touch ID')).toBeNull()
    expect(!!screen.queryByText('Security')).toBe(Platform.OS === 'android')
    await press('Units')
    await press(/^Weight/)
    await press('Stones (st, lbs)', 'menuitem')
    await see('st, lbs')
  },
  signedIn,
)

walk(
  'the biometric switch follows a given finger, and goes back without one',
  async ({ getState }) => {
    sensor.isPresent = true
    await goTo(Route.SettingsRoot)
    await press('Touch ID')
    await press('Touch ID', 'switch')
    await seeSwitch('Touch ID', true)
    expect(getIsCurrentUserEnrolledWithBiometrics(getState())).toBe(true)
    await wait(PRESS_WINDOW)

    sensor.isFingerGiven = false
    await press('Touch ID', 'switch')
    await wait(PRESS_WINDOW)
    await seeSwitch('Touch ID', true)

    sensor.isFingerGiven = true
    await press('Touch ID', 'switch')
    await seeSwitch('Touch ID', false)
    expect(getIsCurrentUserEnrolledWithBiometrics(getState())).toBe(false)
  },
  { ...signedIn, stored: { settings: { isBiometricsModalShown: true } } },
)

walk(
  'the preview is hidden from the start, and shows again as soon as the switch is off',
  async () => {
    await goTo(Route.SettingsSecurity)
    expect(preventScreenCaptureAsync).toHaveBeenCalledTimes(1)
    expect(allowScreenCaptureAsync).not.toHaveBeenCalled()
    await press('Hide app when in background', 'switch')
    expect(allowScreenCaptureAsync).toHaveBeenCalledTimes(1)
  },
  { ...signedIn, onlyOn: 'android', stored: { security: { androidHideAppPreview: true } } },
)

walk(
  'reminders are turned off with all that was planned, and on again',
  async () => {
    const name = 'Reminders/Push notifications'
    await goTo(Route.SettingsNotificationsSettings)
    jest.mocked(notifee.cancelAllNotifications).mockClear()
    await press(name, 'switch')
    await seeSwitch(name, false)
    expect(notifee.cancelAllNotifications).toHaveBeenCalled()
    await wait(PRESS_WINDOW)
    await press(name, 'switch')
    await seeSwitch(name, true)
  },
  {
    ...signedIn,
    stored: {
      permissions: { notifications: { permissionState: 'GRANTED', modalReminderLastSeen: false } },
    },
  },
)

walk(
  'without its sensor an enrolled phone asks for the password, and a save leaves no way back to the form',
  async ({ control }) => {
    await goTo(Route.SettingsPersonalDetailsSecurity, {
      nextScreen: Route.SettingsCancerAndPersonalDetails,
    })
    await wait()
    await see('Please enter your password to continue')
    await type('Password', password)
    await press('View details')
    await see('Personal details')
    await wait()

    await press('Remove Lung')
    await pressTestId('diagnosisCancerTypeField')
    await pressTestId('diagnosisCancerTypeListItem_LUNG')
    await pressTestId('diagnosisCancerTypeSelectButton')
    await wait()
    await press('Save')
    await arriveAt(Route.SettingsRoot)
    expect((await control.account(email)).record.cancerTypes).toEqual([{ cancerType: 'LUNG' }])

    await wait()
    await pressBackKey()
    await arriveAt(Platform.OS === 'android' ? StackNavigatorRoute.Dashboard : Route.SettingsRoot)
  },
  { ...signedIn, stored: { settings: { usersWithBiometrics: [email] } } },
)

walk(
  'a finger that is accepted late opens no details for someone who has left the check',
  async ({ control }) => {
    sensor.isPresent = true
    await control.fail({ path: 'auth/refresh', delay: 3000 })
    await goTo(Route.SettingsPersonalDetailsSecurity, { nextScreen: Route.SettingsAccountDetails })
    await see(/or use/)
    await wait()
    await pressTestId('HomeTab')
    await wait(4000)
    expect(await control.requests()).toContain('POST /api/v1/auth/refresh')
    await arriveAt(StackNavigatorRoute.Dashboard)
  },
  { ...signedIn, stored: { settings: { usersWithBiometrics: [email] } } },
)

walk(
  'a slow save shows that it is under way, and takes nobody back who has gone on',
  async ({ control }) => {
    await control.fail(
      { path: 'api/v1/current', method: 'PATCH', delay: 3000 },
      { path: 'user/feedback', delay: 3000 },
    )
    await goTo(Route.SettingsAccountDetails)
    await type('First name', 'Thomas')
    await press('Save')
    await isBusy('Save')
    await pressTestId('TrackTab')
    await wait(4000)
    expect((await control.account(email)).record.firstName).toBe('Thomas')
    await arriveAt(Route.Track)

    await goTo(Route.FeedbackRoot)
    await type('Help us improve the app for you!', 'Larger buttons')
    await press('Submit')
    await goTo(Route.LogFeeling)
    await wait(4000)
    expect(await control.send('GET', `feedback/${email}`)).toEqual(['Larger buttons'])
    await arriveAt(Route.LogFeeling)

    await goTo(Route.SettingsCompleteProfile)
    await press('Continue')
    await isBusy('Continue')
  },
  signedIn,
)

walk(
  'a forgotten password is replaced on the way to the account details',
  async ({ control }) => {
    const newPassword = 'Better2remember!'
    await goTo(Route.SettingsPersonalDetailsSecurity, { nextScreen: Route.SettingsAccountDetails })
    await press('Forgot your password?', 'link')
    await press('Send email')
    await see('Confirm code')
    await type('Code', await control.code(email))
    await press('Confirm code')
    await type('New password', newPassword)
    await type('Confirm password', newPassword)
    await press('Save new password')
    await arriveAt(Route.SettingsPersonalDetailsSecurity)
    await type('Password', newPassword)
    await press('View details')
    await see('First name')
  },
  signedIn,
)

walk(
  'the diagnosis form starts from the profile at each opening',
  async ({ dispatch }) => {
    await goTo(Route.SettingsCompleteProfile)
    await see('Lung')
    await goTo(Route.SettingsRoot)
    await dispatch(setCompleteProfileData({ cancerTypes: [{ cancerType: 'BOWEL' }] }))
    await goTo(Route.SettingsCompleteProfile)
    await see('Bowel')
    expect(screen.queryByText('Lung')).toBeNull()
  },
  signedIn,
)

walk(
  'support gets a message and feedback, but no text that was thrown away',
  async ({ control }) => {
    await goTo(Route.ContactUs)
    await type('Type your message here', 'A question')
    await press('Send')
    await press('Finish')
    await wait()
    await type('Type your message here', 'Never mind')
    await press('Cancel')
    await press('Confirm')
    await arriveAt(StackNavigatorRoute.Dashboard)
    await wait()
    await goTo(Route.ContactUs)
    await see('0 characters (maximum 500)')

    await goTo(Route.FeedbackRoot)
    await type('Help us improve the app for you!', 'Larger buttons')
    await press('Submit')
    await see('Thank you for submitting your feedback Tom!')
    await press('Go to Home')
    await arriveAt(StackNavigatorRoute.Dashboard)
    expect(await control.send('GET', `feedback/${email}`)).toEqual(['A question', 'Larger buttons'])
  },
  signedIn,
)
