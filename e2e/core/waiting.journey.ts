import { demo, SignInPage } from '@e2e/accounts/pages/SignInPage'
import { journey } from '@e2e/support/journey'

journey('a long wait shows a spinner, and asks for patience', async ({ page, control }) => {
  await control.fail({ path: 'login', delay: 3000 })
  await new SignInPage(page).submit(demo.record.email, demo.password)
  await page.getByLabel('Loading').waitFor()
  await page.clock.fastForward(6000)
  await page.getByText('Please wait').waitFor()
  await page.getByRole('button', { name: 'Send code' }).waitFor()
  await page.getByLabel('Loading').waitFor({ state: 'detached' })
})
