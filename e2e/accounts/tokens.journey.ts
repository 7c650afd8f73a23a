import assert from 'node:assert/strict'
import type { Page } from 'playwright-core'

import { untilAtRest, watchSettling } from '@e2e/screens/support/settling'
import { eventually } from '@e2e/support/eventually'
import { journey, leaveAndReturn, readMessage } from '@e2e/support/journey'
import { SessionForm } from './pages/SessionForm'
import { confirmCode, demo, requestCode, signIn, SignInPage } from './pages/SignInPage'

const { email } = demo.record
const WRONG_PASSWORD = 'forgotten'
const REQUEST_TIMEOUT = 60_000

async function readAlert(page: Page, text: string) {
  await page.getByRole('alert').filter({ hasText: text }).waitFor()
  await readMessage(page)
}

journey(
  'an expired session is renewed once, however many requests find it so',
  async (walk) => {
    const { page, control } = walk
    const settled = watchSettling(page)
    await page.getByTestId('HomeTab').waitFor()
    await untilAtRest(walk, settled)
    await control.changeTokens('access', 'expire')
    // Slow enough for every request to be refused before there is a new token.
    await control.fail({ path: 'auth/refresh', delay: 1000 })
    await control.forgetRequests()
    await leaveAndReturn(page)

    const count = async (path: string) =>
      (await control.requests()).filter((one) => one.includes(path)).length
    // Each is refused, then answered.
    await eventually(async () => {
      assert.equal(await count('GET /api/v1/current/schedule'), 2)
      assert.equal(await count('GET /api/v1/current/unconsented-projects'), 1)
    })
    assert.equal(await count('POST /api/v1/auth/refresh'), 1)
  },
  { signedInAs: 'demo' },
)

journey('a session that only the password renews goes on where the user was', async (walk) => {
  const { page, control } = walk
  const form = new SessionForm(page)
  const endSession = async () => {
    await control.changeTokens('access', 'expire')
    await control.changeTokens('refresh', 'expire')
    await leaveAndReturn(page)
    await form.title().waitFor()
  }
  await signIn(page, control)
  await page.getByTestId('ReportsTab').click()

  await endSession()
  await form.submit(WRONG_PASSWORD)
  await readAlert(page, 'Password or email were entered incorrectly')
  await form.submit(demo.password)
  await form.title().waitFor({ state: 'detached' })
  await page.getByRole('heading', { name: 'Reports' }).waitFor()
  assert.equal(await page.getByRole('alert').count(), 0)

  await endSession()
  await form.signOut().click()
  await new SignInPage(page).continue().waitFor()
  await form.title().waitFor({ state: 'detached' })
})

journey('a sign-in tells what went wrong each time, and works in the end', async (walk) => {
  const { page, context, control, reopen } = walk
  const form = new SignInPage(page)
  await form.continue().waitFor()

  await context.setOffline(true)
  await form.submit(email, demo.password)
  await readAlert(page, 'it looks like you have a bad internet connection')
  await context.setOffline(false)

  await form.submit(email, WRONG_PASSWORD)
  await readAlert(page, 'Password or email were entered incorrectly')

  await form.submit(email.toUpperCase(), demo.password)
  await requestCode(page)
  const code = await control.code(email)
  await confirmCode(page, code === '0000' ? '1111' : '0000')
  await readAlert(page, 'Incorrect code')
  await confirmCode(page, code)
  await page.getByTestId('HomeTab').waitFor()

  // The tokens are found again under the address as it was typed.
  await (await reopen()).getByTestId('HomeTab').waitFor()
})

journey('a backend that does not answer is given up after a minute', async ({ page, control }) => {
  const form = new SignInPage(page)
  await control.fail({ path: 'auth/login', delay: 10_000, times: 1 })
  await form.submit(email, demo.password)
  await page.getByRole('progressbar').waitFor()
  await page.clock.fastForward(REQUEST_TIMEOUT)
  await readAlert(page, 'it looks like there was a network issue')
  await form.continue().click()
  await requestCode(page)
})

journey('an accepted code need not be given again when the account does not come', async (walk) => {
  const { page, control } = walk
  const form = new SignInPage(page)
  await form.submit(email, demo.password)
  await requestCode(page)
  await control.fail({ path: '/current', status: 500 })
  await confirmCode(page, await control.code(email))
  await readAlert(page, 'something went wrong')

  await control.heal()
  await page.getByRole('button', { name: 'Confirm' }).click()
  await page.getByTestId('HomeTab').waitFor()
  const checks = (await control.requests()).filter((request) => request.endsWith('verify_otp'))
  assert.equal(checks.length, 1)
})
