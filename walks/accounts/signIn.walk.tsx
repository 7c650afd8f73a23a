import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import { patients } from '@backend/accounts/patients'
import { arriveAt, goTo, press, see, type } from '@walks/support/person'
import { walk } from '@walks/support/walk'

const { email, password } = patients.demo

walk('a patient signs in with password and code', async ({ control }) => {
  await press(/Already have/, 'link')
  await type('Email', email)
  await type('Password', password)
  await press('Continue')
  await press('Send code')
  await see(/Enter the 4-digit code/)
  await type('Type code', await control.code(email))
  await press('Confirm')
  await arriveAt(StackNavigatorRoute.Dashboard)
})

walk(
  'a signed-in patient sees the diagnosis that the account holds',
  async () => {
    await goTo(Route.DiagnosisDetails)
    await see('Breast')
  },
  { signedInAs: 'demo' },
)
