import { SessionForm } from '@e2e/accounts/pages/SessionForm'
import { confirmCode, demo, requestCode, SignInPage } from '@e2e/accounts/pages/SignInPage'
import { SettingsPage } from '@e2e/settings/pages/SettingsPage'
import { leaveAndReturn } from '@e2e/support/journey'
import { tour } from './support/tour'

const { email } = demo.record
const NEW_PASSWORD = 'Better2remember!'

tour(
  'a forgotten password',
  async ({ page, control, look, reach }) => {
    const { button, field } = new SettingsPage(page)
    const signIn = new SignInPage(page)
    await signIn.email().fill(email)
    await look('sign in', signIn.continue())
    await button('Choose API host').click()
    await look('choice of the backend', page.getByTestId('ApiDropdown'))
    await button('Back').click()
    await page.getByRole('link', { name: 'Forgot your password?' }).click()
    await look('address', button('Confirm'))
    await reach('check your mail', button('Next'), () => button('Confirm').click())
    await button('Next').click()
    await page.getByPlaceholder('Type code').fill(await control.code(email))
    await look('code', button('Confirm code'))
    await reach('new password', field('New password'), () => button('Confirm code').click())
  },
  { isSignedOut: true },
)

tour(
  'the way in, and a session that ends',
  async ({ page, context, control, reach }) => {
    const { button, field } = new SettingsPage(page)
    const finger = { isGiven: true }
    context.on('dialog', (prompt) => (finger.isGiven ? prompt.accept() : prompt.dismiss()))

    await reach('expired password', field('New password'), () =>
      new SignInPage(page).submit(email, demo.password),
    )
    await field('New password').fill(NEW_PASSWORD)
    await field('Confirm password').fill(NEW_PASSWORD)
    await reach('verify your account', button('Send code'), () => button('Update password').click())
    await reach('code', field('Type code'), () => requestCode(page))
    await reach('offer to unlock by finger', button('Turn Touch ID on'), async () =>
      confirmCode(page, await control.code(email)),
    )

    await reach('session timed out', button('Authenticate'), async () => {
      await button('Turn Touch ID on').click()
      await page.getByText('Biometry settings').waitFor({ state: 'detached' })
      finger.isGiven = false
      await control.changeTokens('access', 'expire')
      await leaveAndReturn(page)
    })
    const session = new SessionForm(page)
    await reach('session expired', session.title(), () =>
      page.getByRole('button', { name: 'Sign in with your password' }).click(),
    )
    await reach('wrong password', session.title(), () => session.submit('forgotten'))
  },
  {
    isSignedOut: true,
    settings: { BIOMETRY: 'Touch ID' },
    prepare: (control) =>
      control.changeAccount(email, { passwordExpireDate: '2026-01-01T00:00:00Z' }),
  },
)
