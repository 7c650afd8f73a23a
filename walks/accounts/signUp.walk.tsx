import { BackHandler, Platform } from 'react-native'

import { globalGetCurrentRoute } from '@/core/navigation/globalNavigation'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import { patients } from '@backend/accounts/patients'
import { inviteCodes } from '@backend/programmes/programmeRoutes'
import { arriveAt, goTo, press, pressBackKey, see, type, wait } from '@walks/support/person'
import { walk } from '@walks/support/walk'

const EMAIL = 'ann.lee@example.org'
const HASTY_PRESS_TIME = 2500
const PASSWORD = 'Better2remember!'

async function skipPages() {
  await press('Create account')
  await press('Skip')
}

async function createAccount() {
  await type('First Name', 'Ann')
  await type('Last Name', 'Lee')
  await type('Email', EMAIL)
  await type('Password', PASSWORD)
  await type('Confirm password', PASSWORD)
  await press(/18 years/, 'checkbox')
  await press(/Privacy policy/, 'checkbox')
  await wait()
  await press('Accept')
  await wait()
  await press('Create account')
}

walk(
  'a new patient creates an account, and the back key does not lead past the diagnosis',
  async ({ control }) => {
    await skipPages()
    await press(/Don't have a code/)
    await press(/^Patient/)
    await press('UK/Ireland', 'radio')
    await press('Next')
    await createAccount()
    await type('Mobile number', '7400 123456')
    await press('Send code')
    await see(/Enter the 4-digit code/)
    await type('Type code', await control.code(EMAIL))
    await press('Confirm')
    await arriveAt(Route.DiagnosisDetails)
    await press(/Date of birth/)
    await wait()

    const leaveApp = jest.spyOn(BackHandler, 'exitApp').mockImplementation(() => {})
    await pressBackKey()
    expect(globalGetCurrentRoute()?.name).toBe(Route.DiagnosisDetails)
    expect(leaveApp).toHaveBeenCalledTimes(Platform.OS === 'android' ? 1 : 0)
  },
)

walk('an invited patient gets past a wrong and an expired code', async () => {
  const tryCode = async (code: string) => {
    await type('Invite Code', code)
    await wait(HASTY_PRESS_TIME)
    await press('Continue')
  }
  await skipPages()
  await press(/Received an invite code/)
  await tryCode('WRONG123')
  await press('Try again')
  await tryCode(inviteCodes.expired)
  await press('Request new code')
  await type('Email', EMAIL)
  await press('Request new code')
  await press('Return')
  await tryCode(inviteCodes.valid)
  await see(/Living well/)
})

walk('a newcomer picks a country, and finds help with the number', async () => {
  await skipPages()
  await goTo(Route.OTPEnterMobileNumber, { isSignUpFlow: true })
  await wait()
  await press(/\+44/)
  await press(/Albania/, 'radio')
  await see('+355')
  await goTo(Route.OTPNeedHelp, { isSignUpFlow: true })
  await see('Send code to my email')
})

walk(
  'an account without a role is asked for one',
  async () => {
    await arriveAt(Route.SelectRoleInviteFlow)
    await press(/^Carer/)
    await arriveAt(StackNavigatorRoute.Dashboard)
  },
  {
    signedInAs: 'empty',
    prepare: async (control) => {
      const { record } = await control.account(patients.empty.email)
      await control.changeAccount(record.email, { record: { ...record, userRole: '' } })
    },
  },
)
