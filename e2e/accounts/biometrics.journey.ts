import type { BrowserContext, Page } from 'playwright-core'

import { journey, readMessage } from '@e2e/support/journey'
import { demo, signIn } from './pages/SignInPage'

const options = { settings: { BIOMETRY: 'Touch ID' } }

/** The finger of the person, who may also wave the prompt away. */
function useFinger(context: BrowserContext) {
  const finger = { isGiven: true }
  context.on('dialog', (prompt) => (finger.isGiven ? prompt.accept() : prompt.dismiss()))
  return finger
}

const turnOn = (page: Page) => page.getByRole('button', { name: 'Turn Touch ID on' }).click()

journey(
  'a patient accepts the offer to unlock by finger, and renews the session with it',
  async ({ page, context, control, reopen }) => {
    const finger = useFinger(context)
    await signIn(page, control)

    finger.isGiven = false
    await turnOn(page)
    await page.getByText('There was an error while turning Touch ID on').waitFor()
    await readMessage(page)
    finger.isGiven = true
    await turnOn(page)
    await page.getByText('Touch ID was enabled successfully!').waitFor()
    await page.getByText('Biometry settings').waitFor({ state: 'detached' })

    await control.changeTokens('access', 'expire')
    const renewed = await reopen()
    await renewed.getByTestId('HomeTab').waitFor()

    await control.changeTokens('access', 'expire')
    finger.isGiven = false
    const cancelled = await reopen()
    await cancelled.getByText('Session timed out').waitFor()
    finger.isGiven = true
    await cancelled.getByRole('button', { name: 'Authenticate' }).click()
    await cancelled.getByTestId('HomeTab').waitFor()
  },
  options,
)

journey(
  'a patient whose finger is not at hand goes on with the password',
  async ({ page, context, control, reopen }) => {
    const finger = useFinger(context)
    await signIn(page, control)
    await turnOn(page)
    await page.getByText('Biometry settings').waitFor({ state: 'detached' })

    await control.changeTokens('access', 'expire')
    finger.isGiven = false
    const cancelled = await reopen()
    await cancelled.getByRole('button', { name: 'Sign in with your password' }).click()
    const password = cancelled.getByLabel('Password', { exact: true })
    await password.fill('forgotten')
    await cancelled.getByRole('button', { name: 'Refresh session' }).click()
    const toast = cancelled.getByRole('alert').filter({ hasText: 'entered incorrectly' })
    await readMessage(cancelled)
    await toast.getByRole('button', { name: 'Close' }).click()
    await password.fill(demo.password)
    await cancelled.getByRole('button', { name: 'Refresh session' }).click()
    await cancelled.getByTestId('HomeTab').waitFor()
  },
  options,
)
