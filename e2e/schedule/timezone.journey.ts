import { strict as assert } from 'node:assert'
import type { Page } from 'playwright-core'

import { patients } from '@backend/accounts/patients'
import { Wizard } from '@e2e/medicationSetup/pages/Wizard'
import { Phone } from '@e2e/notifications/pages/Phone'
import { eventually } from '@e2e/support/eventually'
import { holdTime } from '@e2e/support/heldTime'
import { journey, leaveAndReturn } from '@e2e/support/journey'
import type { JourneyOptions } from '@e2e/support/journey'
import { carePlan } from './carePlan'

/** It is 10:00 at home and 18:00 here. The dose of 08:00 was taken at home, that of 12:00 is due. */
const inTokyo: JourneyOptions = {
  signedInAs: 'empty',
  homeZone: 'Europe/London',
  zone: 'Asia/Tokyo',
  async prepare(control) {
    const plan = carePlan(control)
    await plan.addMedication({ name: 'Letrozole', schedule: { times: ['08:00', '12:00'] } })
    const [morning] = await plan.doses('2026-06-17')
    await plan.logDose(morning)
  },
}

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click()

async function answer(page: Page, button: string, confirmation: string, zone = 'Asia/Tokyo') {
  await page.getByText(`We've noticed you're in a new timezone [${zone}]`).waitFor()
  await press(page, button)
  await page.getByText(confirmation).waitFor()
  await page.getByTestId('timezoneChangeConfirmationModal_ModalCloseButton').click()
}

async function seeOpenDoseAt(page: Page, time: string) {
  await page.getByTestId('ScheduleTab').click()
  await page.getByTestId('scheduleContainer').getByText(time, { exact: true }).waitFor()
}

journey(
  'abroad, a kept schedule keeps its moments, and a log can be read on the clock of its place',
  async ({ page }) => {
    await press(page, 'Scroll down')
    await page.getByRole('button', { name: 'Scroll down' }).waitFor({ state: 'hidden' })
    await page.keyboard.press('Escape')
    await answer(page, 'Keep schedule', 'your original medication schedule has been kept')
    await seeOpenDoseAt(page, '20:00')

    await page.getByText('(taken at 16:00)', { exact: true }).waitFor()
    await page.getByRole('switch', { name: 'Show time zones' }).click()
    await page.getByText('08:00 BST', { exact: true }).waitFor()

    await leaveAndReturn(page)
    await page.clock.runFor(1000)
    assert.equal(await page.getByTestId('timezoneChangeDetectedModal').count(), 0)
  },
  inTokyo,
)

journey(
  'abroad, an adjusted schedule keeps its clock times, and tells of the dose that this skips',
  async ({ page }) => {
    await answer(page, 'Adjust schedule', 'your medication schedule is adjusted accordingly')
    await page.getByText('You can still take this medication,').waitFor()
    assert.deepEqual(await page.getByRole('listitem').allInnerTexts(), [
      '12:00\nLetrozole\n10 mg\nWith food',
    ])
    await press(page, 'Confirm')
    await seeOpenDoseAt(page, '12:00')
  },
  inTokyo,
)

journey(
  'an adjustment that fails says so and is offered again, also at the next start',
  async ({ page, control, reopen }) => {
    const failure =
      'You are now using the [Asia/Tokyo] timezone, but your medication schedule could not be adjusted'
    await control.fail({ path: 'update-schedule', status: 400, body: { msg: 'Try again later' } })
    await page.getByText("We've noticed you're in a new timezone [Asia/Tokyo]").waitFor()
    await press(page, 'Adjust schedule')
    await page.getByText(failure).waitFor()
    await page.getByText('Try again later').waitFor({ state: 'detached', timeout: 1000 })

    const next = await reopen()
    await next.getByText(failure).waitFor()
    await control.heal()
    await press(next, 'Adjust schedule')
    await next.getByText('your medication schedule is adjusted accordingly').waitFor()
    await next.getByTestId('timezoneChangeConfirmationModal_ModalCloseButton').click()
    await press(next, 'Confirm')
    await seeOpenDoseAt(next, '12:00')
  },
  inTokyo,
)

journey(
  'who has no medicine abroad is asked nothing, and the first one is due as it is typed',
  async ({ page, control }) => {
    await page.getByTestId('ScheduleTab').click()
    const wizard = new Wizard(page)
    await wizard.begin('Letrozole', '2.5')
    await wizard.takeRegularly('Daily / multiple times a day')
    await wizard.remindAt('20:00')
    await wizard.finish()
    await seeOpenDoseAt(page, '20:00')
    await page.clock.runFor(1000)
    assert.equal(await page.getByTestId('timezoneChangeDetectedModal').count(), 0)
    const { record } = await control.account(patients.empty.email)
    assert.equal(record.timezone, 'America/New_York')
  },
  {
    signedInAs: 'empty',
    homeZone: 'Europe/London',
    zone: 'America/New_York',
    startsAt: '2026-06-17T10:00-04:00',
  },
)

journey(
  'a phone that stays at home follows the doses that another has moved abroad, and is asked about it',
  async ({ page, control }) => {
    const phone = new Phone(page)
    const isRemindedAt = (...times: string[]) => phone.remindsOf('Letrozole', times, '2026-06-18')
    const fromAbroad = (path: string, body?: object) =>
      control.sendAs(patients.empty.email, 'PATCH', `api/v1/current${path}`, body)
    await seeOpenDoseAt(page, '12:00')
    await isRemindedAt('06-17 12:00', '06-18 12:00')

    await fromAbroad('', { timezone: 'Asia/Tokyo' })
    await fromAbroad('/update-schedule')
    await leaveAndReturn(page)
    await isRemindedAt('06-18 04:00')
    await answer(
      page,
      'Adjust schedule',
      'your medication schedule is adjusted accordingly',
      'Europe/London',
    )
    await seeOpenDoseAt(page, '12:00')
    await isRemindedAt('06-17 12:00', '06-18 12:00')
  },
  {
    signedInAs: 'empty',
    prepare: (control) =>
      carePlan(control).addMedication({ name: 'Letrozole', schedule: { times: ['12:00'] } }),
  },
)

journey(
  'the question about the zone, which comes unasked, takes no answer before it can have been read',
  async ({ page, control }) => {
    const adjust = page.getByRole('button', { name: 'Adjust schedule' })
    await seeOpenDoseAt(page, '12:00')
    await holdTime(page)
    await control.sendAs(patients.empty.email, 'PATCH', 'api/v1/current', {
      timezone: 'Asia/Tokyo',
    })
    await leaveAndReturn(page)
    await eventually(async () => {
      await page.clock.runFor(20)
      assert(await adjust.isVisible())
    })
    await page.clock.runFor(1500)
    await adjust.click()
    await page.clock.runFor(1000)
    assert(await adjust.isVisible())
    await adjust.click()
    await page.clock.resume()
    await page.getByText('your medication schedule is adjusted accordingly').waitFor()
  },
  {
    signedInAs: 'empty',
    isImpatient: true,
    prepare: (control) =>
      carePlan(control).addMedication({ name: 'Letrozole', schedule: { times: ['12:00'] } }),
  },
)
