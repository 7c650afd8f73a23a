import { strict as assert } from 'node:assert'

import { signIn, SignInPage } from '@e2e/accounts/pages/SignInPage'
import { journey, leaveAndReturn } from '@e2e/support/journey'

const settings = { APP_VERSION: '3.9.9' }
const appVersion = { latest: '3.10.0', minimum: '3.9.0', releaseNotes: 'Your notes open faster.' }

journey(
  'a version that is too old gives way to its update',
  async ({ page, control }) => {
    await signIn(page, control)
    await control.changeService({ appVersion: { ...appVersion, minimum: '3.10.0' } })
    await leaveAndReturn(page)
    await page.getByText('Update required').waitFor()
    await page.getByText('App version 3.9.9').waitFor()
    await page.getByRole('button', { name: 'Update now' }).click()

    await control.changeService({ appVersion })
    await leaveAndReturn(page)
    await new SignInPage(page).continue().waitFor()
  },
  { settings },
)

journey(
  'a new version is offered once',
  async (walk) => {
    const { control, reopen } = walk
    await signIn(walk.page, control)
    await control.changeService({ appVersion })
    await leaveAndReturn(walk.page)
    await walk.page.getByText('Your notes open faster.').waitFor()
    await walk.page.getByRole('button', { name: 'Close' }).click()

    await control.forgetRequests()
    const page = await reopen()
    await page.getByTestId('HomeTab').waitFor()
    assert((await control.requests()).includes('GET /api/v1/service/app-version'))
    assert.equal(await page.getByText('Update your app').count(), 0)
  },
  { settings },
)
