import { signIn } from '@e2e/accounts/pages/SignInPage'
import { journey } from '@e2e/support/journey'

const settings = { ENVIRONMENT: 'STAGING', API_HOST: 'http://localhost:1/' }

journey(
  'a tester turns a staging build to another backend, and it stays there',
  async (walk) => {
    const { control, reopen } = walk
    await walk.page.getByRole('button', { name: 'Choose API host' }).click()
    await walk.page.getByTestId('ApiDropdown').click()
    await walk.page.getByText('Local', { exact: true }).click()
    await walk.page.getByRole('button', { name: 'Back' }).click()
    await signIn(walk.page, control)

    const page = await reopen()
    await page.getByTestId('HomeTab').waitFor()
  },
  { settings, withAnalytics: true },
)
