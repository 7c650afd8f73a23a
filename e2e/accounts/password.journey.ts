import { strict as assert } from 'node:assert'
import type { Page } from 'playwright-core'

import { journey } from '@e2e/support/journey'
import { demo, enterApp, SignInPage } from './pages/SignInPage'

const { email } = demo.record
const NEW_PASSWORD = 'Better2remember!'

async function chooseNewPassword(page: Page) {
  await page.getByLabel('New password').fill(NEW_PASSWORD)
  await page.getByLabel('Confirm password').fill(NEW_PASSWORD)
  await page.getByRole('button', { name: 'Update password' }).click()
}

/** A slow answer leaves time for a second press, which would void the first one's code. */
async function pressOnce(page: Page, name: string) {
  await page.getByRole('button', { name, exact: true }).click()
  await page.getByRole('button', { name, exact: true, disabled: true }).waitFor()
}

journey('a forgotten password is replaced by a code from the mailbox', async (walk) => {
  const { page, control } = walk
  const signIn = new SignInPage(page)
  await control.fail({ path: 'send_otp', delay: 2000 }, { path: 'verify_otp', delay: 2000 })
  await signIn.email().fill(email)
  await page.getByRole('link', { name: 'Forgot your password?' }).click()
  await pressOnce(page, 'Confirm')
  await page.getByRole('button', { name: 'Next' }).click()

  await control.forgetRequests()
  await page.getByRole('link', { name: 'Resend code' }).click({ clickCount: 3, delay: 50 })
  await page.getByText('The new code was sent to your email').waitFor()
  assert.equal((await control.requests()).filter((one) => one.endsWith('send_otp')).length, 1)
  await page.getByPlaceholder('Type code').fill(`${await control.code(email)} `)
  await pressOnce(page, 'Confirm code')

  // The password is changed, but the answer gets lost, and the code serves once.
  await control.fail({ path: 'email/reset', status: 504, isCarriedOut: true, times: 1 })
  await chooseNewPassword(page)
  const advice = page.getByRole('alert').getByText('Please try to sign in with the new one.')
  await advice.waitFor()
  await advice.waitFor({ state: 'hidden' })
  await page.getByRole('button', { name: 'Update password' }).click()
  await advice.waitFor()

  const reopened = await walk.reopen()
  await new SignInPage(reopened).submit(email, NEW_PASSWORD)
  await enterApp(reopened, control)
})

journey('an expired password is renewed on the way in', async ({ page, control }) => {
  await control.changeAccount(email, { passwordExpireDate: '2026-01-01T00:00:00Z' })
  await new SignInPage(page).submit(email, demo.password)
  await chooseNewPassword(page)
  await page.getByText('Password changed successfully!').waitFor()
  await enterApp(page, control)
})
