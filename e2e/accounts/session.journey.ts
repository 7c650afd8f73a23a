import { journey } from '@e2e/support/journey'
import { signIn, SignInPage } from './pages/SignInPage'

journey('a returning patient signs in, finds the app open again, and signs out', async (walk) => {
  await signIn(walk.page, walk.control)

  const page = await walk.reopen()
  await page.getByTestId('HomeTab').waitFor()

  await page.getByRole('button', { name: 'Menu' }).click()
  await page.getByRole('button', { name: 'Sign out' }).click()
  await new SignInPage(page).continue().waitFor()
})
