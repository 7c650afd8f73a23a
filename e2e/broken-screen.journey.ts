import { demo, SignInPage, signIn } from './pages/SignInPage'
import { journey } from './journey'

journey('a screen that breaks leaves the others usable', async ({ page, control }) => {
  const { email, phoneNumber } = demo.record
  const sendNumber = (sent: unknown) =>
    control.changeAccount(email, { record: { ...demo.record, phoneNumber: sent as string } })

  // The screen of the one-time code expects a text.
  await sendNumber(447700900123)
  await new SignInPage(page).submit(email, demo.password)
  await page.getByText('Sorry, there was an error').waitFor()

  await sendNumber(phoneNumber)
  await page.getByRole('button', { name: 'Back' }).click()
  await signIn(page, control)
})
