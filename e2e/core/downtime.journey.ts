import { strict as assert } from 'node:assert'

import { signIn, SignInPage } from '@e2e/accounts/pages/SignInPage'
import { journey, leaveAndReturn } from '@e2e/support/journey'

const down = { path: '', status: 503 }

journey('a maintenance is told with its end, and the app comes back after it', async (walk) => {
  const { control, reopen } = walk
  await signIn(walk.page, control)
  await control.fail({ ...down, body: { maintenanceUntil: '2026-03-05T14:30:00Z' } })
  await leaveAndReturn(walk.page)
  await walk.page.getByText('Please try again after Thu 5 Mar, 14:30').waitFor()

  const page = await reopen()
  await page.getByText('Under maintenance').waitFor()
  await control.heal()
  await leaveAndReturn(page)
  await new SignInPage(page).continue().waitFor()
  await signIn(page, control)
})

journey(
  'a fault without a known end is told as one, and leads the public nowhere else',
  async ({ page, control }) => {
    await new SignInPage(page).continue().waitFor()
    await control.fail(down)
    await leaveAndReturn(page)
    await page.getByText('Technical issues').waitFor()
    assert.equal(await page.getByRole('button').count(), 0)

    await control.heal()
    await leaveAndReturn(page)
    await new SignInPage(page).continue().waitFor()
  },
  { settings: { ENVIRONMENT: 'PRODUCTION' }, withAnalytics: true },
)

journey('who stays signed in finds the app open after a fault', async (walk) => {
  const { control, reopen } = walk
  await signIn(walk.page, control)
  await control.changeService({ health: { ok: false } })
  const page = await reopen()
  await page.getByText('Technical issues').waitFor()

  await control.changeService({ health: { ok: true } })
  await leaveAndReturn(page)
  await page.getByTestId('HomeTab').waitFor()
})
