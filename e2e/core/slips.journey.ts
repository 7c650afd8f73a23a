import { strict as assert } from 'node:assert'
import type { Locator, Page } from 'playwright-core'

import { NewcomerPages } from '@e2e/accounts/pages/NewcomerPages'
import { carePlan } from '@e2e/schedule/carePlan'
import { DailySchedule } from '@e2e/schedule/pages/DailySchedule'
import { ManageSchedule } from '@e2e/schedule/pages/ManageSchedule'
import { boxOf } from '@e2e/support/heldTime'
import { journey, readMessage } from '@e2e/support/journey'
import { VitalSigns } from '@e2e/tracking/pages/VitalSigns'

const SLIP = 25

/** Presses below a button, where a shaky hand may end up. */
async function slipOff(page: Page, button: Locator) {
  await readMessage(page)
  const { x, y, width, height } = await boxOf(button)
  await page.mouse.click(x + width / 2, y + height + SLIP)
  await readMessage(page)
}

async function slipsHarmlessly(page: Page, button: Locator, field: Locator, typed: string) {
  await field.fill(typed)
  await slipOff(page, button)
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

journey(
  'a finger that slips off the answer of a modal does not give the opposite one',
  async ({ page }) => {
    const schedule = await DailySchedule.open(page)
    const staysAfterSlip = async (answer: string) => {
      await slipOff(page, schedule.button(answer))
      assert(await schedule.button(answer).isVisible())
    }
    await schedule.card('Tamoxifen').click()
    await staysAfterSlip('Mark as taken')
    await schedule.press('Mark as taken')
    await schedule.dose('Tamoxifen', 'taken').click()
    await staysAfterSlip('Un-take')
    await schedule.press('Close')

    const manage = await ManageSchedule.open(page)
    await manage.press('Scan')
    await manage.press(/^Delete this appointment/)
    await staysAfterSlip('Yes, delete this appointment')
  },
  {
    signedInAs: 'empty',
    async prepare(control) {
      await carePlan(control).addMedication({ name: 'Tamoxifen' })
      await carePlan(control).addAppointment({ startDate: '2026-06-18T09:00:00Z' })
    },
  },
)
