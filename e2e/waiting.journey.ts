import { journey } from './journey'
import { SignInPage, demo } from './pages/SignInPage'

journey('a long wait shows a spinner, and asks for patience', async ({ page, control }) => {
  await page.clock.install()
  await page.reload()
  await control.fail({ path: 'login', delay: 3000 })
  await new SignInPage(page).submit(demo.record.email, demo.password)
  await page.getByLabel('Loading').waitFor()
  await page.clock.fastForward(6000)
  await page.getByText('Please wait').waitFor()
  await page.getByRole('button', { name: 'Send code' }).waitFor()
  await page.getByLabel('Loading').waitFor({ state: 'detached' })
})
