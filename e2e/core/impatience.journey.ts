import { strict as assert } from 'node:assert'
import type { Locator, Page } from 'playwright-core'

import { carePlan } from '@e2e/schedule/carePlan'
import { DailySchedule } from '@e2e/schedule/pages/DailySchedule'
import type { Control } from '@e2e/support/Control'
import { eventually } from '@e2e/support/eventually'
import { journey, leaveAndReturn } from '@e2e/support/journey'
import { VitalSigns } from '@e2e/tracking/pages/VitalSigns'

const appVersion = { latest: '3.10.0', minimum: '3.9.0', releaseNotes: 'Your notes open faster.' }

type Press = (page: Page, x: number, y: number) => Promise<void>

const click: Press = (page, x, y) => page.mouse.click(x, y)
const tap: Press = (page, x, y) => page.touchscreen.tap(x, y)

const dialogs = (page: Page) => page.getByRole('dialog').count()

/** From here on, time passes only by `runFor`, however busy the machine is. */
const holdTime = async (page: Page) =>
  page.clock.pauseAt((await page.evaluate(() => Date.now())) + 100)

async function boxOf(button: Locator) {
  // Waits until the button has come to rest.
  await button.click({ trial: true })
  return (await button.boundingBox())!
}

/** Answers a modal, presses the same place again 0.1, 0.2, 0.3, 0.6 and 0.9 seconds later. */
async function answerImpatiently(page: Page, answer: Locator, press = click) {
  const { x, y, width, height } = await boxOf(answer)
  const pressAgain = () => press(page, x + width / 2, y + height / 2)

  await holdTime(page)
  await pressAgain()
  for (const pause of [100, 100, 100, 300, 300]) {
    await page.clock.runFor(pause)
    await pressAgain()
  }
  await page.clock.runFor(110)
  await page.clock.resume()
  return pressAgain
}

const taking = (...times: [name: string, time: string][]) => ({
  signedInAs: 'empty' as const,
  prepare: async (control: Control) => {
    for (const [name, time] of times)
      await carePlan(control).addMedication({ name, schedule: { times: [time] } })
  },
})
const fiveDoses = taking(
  ['Aspirin', '05:00'],
  ['Codeine', '06:00'],
  ['Ibuprofen', '07:00'],
  ['Morphine', '08:00'],
  ['Warfarin', '09:00'],
)

async function takenDoses(control: Control) {
  const doses = await carePlan(control).doses('2026-06-17')
  return doses.flatMap(({ log, medication }) => (log ? [medication.name] : []))
}

/** The list, with another dose where a modal's button will be. */
async function openSchedule(page: Page) {
  const schedule = await DailySchedule.open(page)
  await schedule.list().hover()
  await page.mouse.wheel(0, 80)
  return schedule
}

for (const [name, press] of Object.entries({ click, tap }))
  journey(
    `six ${name}s on "Mark as taken" take one dose, and a later one opens what lies there`,
    async ({ page, control }) => {
      const schedule = await openSchedule(page)
      await schedule.dose('Aspirin', 'missed').click()
      const pressAgain = await answerImpatiently(page, schedule.button('Mark as taken'), press)
      assert.equal(await dialogs(page), 0)
      assert.deepEqual(await takenDoses(control), ['Aspirin'])

      await pressAgain()
      await page.getByRole('dialog').getByText('Ibuprofen', { exact: true }).waitFor()
    },
    { ...fiveDoses, hasTouch: true },
  )

journey(
  'right after a dose was taken, another one opens by a press beside the place of the button',
  async ({ page }) => {
    const schedule = await openSchedule(page)
    await schedule.dose('Aspirin', 'missed').click()
    const { x, y, height } = await boxOf(schedule.button('Mark as taken'))
    await holdTime(page)
    await click(page, x + 50, y + 10)
    await click(page, x + 50, y + height + 5)
    await page.clock.resume()
    await page.getByRole('dialog').waitFor()
  },
  fiveDoses,
)

journey(
  'a double press on a dose opens it, and does not take it unread',
  async ({ page, control }) => {
    const schedule = await openSchedule(page)
    await schedule.dose('Aspirin', 'missed').click()
    const { x, y } = await boxOf(schedule.button('Mark as taken'))
    await page.keyboard.press('Escape')
    await page.getByRole('dialog').waitFor({ state: 'detached' })

    await holdTime(page)
    await click(page, x + 50, y + 10)
    await page.clock.runFor(150)
    await click(page, x + 50, y + 10)
    await page.clock.resume()
    await page.getByRole('dialog').getByText('Ibuprofen', { exact: true }).waitFor()
    assert.deepEqual(await takenDoses(control), [])
  },
  fiveDoses,
)

journey(
  'an impatient finger on "Log all" opens no dose behind it',
  async ({ page, control }) => {
    const schedule = await openSchedule(page)
    await schedule.press('Log all')
    await answerImpatiently(page, schedule.button('Mark as taken'))
    assert.equal(await dialogs(page), 0)
    assert.deepEqual(await takenDoses(control), ['Aspirin', 'Codeine'])
  },
  taking(
    ['Aspirin', '05:00'],
    ['Codeine', '05:00'],
    ['Ibuprofen', '07:00'],
    ['Morphine', '08:00'],
    ['Warfarin', '09:00'],
  ),
)

journey(
  'an impatient finger on the answer to a question does not answer the next one, which lies there',
  async ({ page, control }) => {
    const vitals = new VitalSigns(page)
    await vitals.dailyLog.open()
    await vitals.open('TEMPERATURE')
    await vitals.press(/^Delete log/)
    await vitals.shows('Yes, delete this log')
    await control.changeService({ appVersion })
    await leaveAndReturn(page)
    await eventually(async () =>
      assert((await control.requests()).includes('GET /api/v1/service/app-version')),
    )
    const pressAgain = await answerImpatiently(page, vitals.button('Yes, delete this log'))
    assert(await vitals.button('Go to app store').isVisible())
    await pressAgain()
    await page.getByRole('dialog').waitFor({ state: 'detached' })
  },
  { signedInAs: 'demo', settings: { APP_VERSION: '3.9.9' } },
)

journey(
  'an impatient finger on a choice neither takes the next one in the sinking list nor opens it anew',
  async ({ page }) => {
    await page.getByTestId('genderField').click()
    await answerImpatiently(page, page.getByRole('radio', { name: 'Other' }))
    await page.getByText('"gender":"OTHER_GENDER"').waitFor()
    assert.equal(await dialogs(page), 0)
  },
  { settings: { SHOWCASE: 'pickerList' } },
)
