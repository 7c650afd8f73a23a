import { strict as assert } from 'node:assert'
import type { Page } from 'playwright-core'

import { Phone } from '@e2e/notifications/pages/Phone'
import { eventually } from '@e2e/support/eventually'
import { journey, leaveAndReturn, readMessage } from '@e2e/support/journey'
import { VitalSigns } from '@e2e/tracking/pages/VitalSigns'

const appVersion = { latest: '3.10.0', minimum: '3.9.0', releaseNotes: 'Your notes open faster.' }

async function askToDeleteTemperature(page: Page) {
  const vitals = new VitalSigns(page)
  await vitals.dailyLog.open()
  await vitals.open('TEMPERATURE')
  await vitals.press(/^Delete log/)
  await vitals.shows('Yes, delete this log')
  return vitals
}

journey(
  'the news of a release waits until the question on screen is answered',
  async ({ page, control }) => {
    const vitals = await askToDeleteTemperature(page)
    await control.changeService({ appVersion })
    await control.forgetRequests()
    await leaveAndReturn(page)
    await eventually(async () =>
      assert((await control.requests()).includes('GET /api/v1/service/app-version')),
    )
    await readMessage(page)
    assert.equal(await page.getByText('Update your app').count(), 0)

    await vitals.press('No, keep this log')
    await vitals.shows('Update your app')
    assert.equal(await page.getByRole('dialog').count(), 1)
  },
  { signedInAs: 'demo', settings: { APP_VERSION: '3.9.9' } },
)

journey(
  'a question makes way when a link leads to another screen',
  async ({ page }) => {
    await askToDeleteTemperature(page)
    await new Phone(page).openLink('ostiva://reports')
    await page.getByRole('dialog').waitFor({ state: 'detached' })
    await page.getByTestId('HomeTab').click()
    await page.getByTestId('homeScreen').waitFor()
  },
  { signedInAs: 'demo' },
)
