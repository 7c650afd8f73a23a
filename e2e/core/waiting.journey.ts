import type { Page } from 'playwright-core'

import { demo, SignInPage } from '@e2e/accounts/pages/SignInPage'
import type { Control } from '@e2e/support/Control'
import { journey } from '@e2e/support/journey'
import { Symptoms } from '@e2e/tracking/pages/Symptoms'

journey('a long wait shows a spinner, and asks for patience', async ({ page, control }) => {
  await control.fail({ path: 'login', delay: 3000 })
  await new SignInPage(page).submit(demo.record.email, demo.password)
  await page.getByLabel('Loading').waitFor()
  await page.clock.fastForward(6000)
  await page.getByText('Please wait').waitFor()
  await page.getByRole('button', { name: 'Send code' }).waitFor()
  await page.getByLabel('Loading').waitFor({ state: 'detached' })
})

/** The day's logs fail to load, and from then on the line is silent. */
async function loseLogs(page: Page, control: Control) {
  await control.fail({ path: 'current/logs', status: 500 })
  await new Symptoms(page).open()
  const retry = page.getByRole('button', { name: 'Retry' }).filter({ visible: true })
  await retry.waitFor()
  await page.route(/current\/logs/, () => {})
  return retry
}

async function openReports(page: Page) {
  await page.getByTestId('ReportsTab').click()
  await page.getByRole('heading', { name: 'Reports' }).waitFor()
}

const seeBusyRetry = (page: Page) =>
  page.getByRole('button', { name: 'Retry', disabled: true }).waitFor()

journey(
  'on a silent line a Retry is busy in its place, and the rest of the app stays usable',
  async ({ page, control }) => {
    const retry = await loseLogs(page, control)
    await retry.click()
    await seeBusyRetry(page)
    await openReports(page)
  },
  { signedInAs: 'empty' },
)

journey(
  'who comes back on a silent line to what had failed finds its Retry busy, and the app usable',
  async ({ page, control }) => {
    await loseLogs(page, control)
    await openReports(page)
    await page.getByTestId('TrackTab').click()
    await seeBusyRetry(page)
    await openReports(page)
  },
  { signedInAs: 'empty' },
)
