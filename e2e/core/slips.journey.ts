import { strict as assert } from 'node:assert'
import type { Locator, Page } from 'playwright-core'

import { NewcomerPages } from '@e2e/accounts/pages/NewcomerPages'
import { boxOf } from '@e2e/support/heldTime'
import { journey, readMessage } from '@e2e/support/journey'
import { VitalSigns } from '@e2e/tracking/pages/VitalSigns'

const SLIP = 25

/** Presses below a button, where a shaky hand may end up, and sees what was typed. */
async function slipsHarmlessly(page: Page, button: Locator, field: Locator, typed: string) {
  await field.fill(typed)
  await readMessage(page)
  const { x, y, width, height } = await boxOf(button)
  await page.mouse.click(x + width / 2, y + height + SLIP)
  await readMessage(page)
  assert.equal(await field.inputValue(), typed)
}

journey(
  'a finger that slips off "Save" does not cancel a reading',
  async ({ page }) => {
    const vitals = new VitalSigns(page)
    await vitals.dailyLog.open()
    await vitals.open('TEMPERATURE')
    await slipsHarmlessly(page, vitals.button('Save'), vitals.temperature(), '39.5')
  },
  { signedInAs: 'empty' },
)

journey(
  'a finger that slips off "Create account" does not empty the form',
  async ({ page }) => {
    const pages = new NewcomerPages(page)
    await pages.skipPages()
    await pages.chooseRoleAndCountry(/^Patient/, 'UK/Ireland')
    await slipsHarmlessly(page, pages.button('Create account'), pages.field('First Name'), 'Ann')
  },
  { isNewcomer: true },
)
