import { strict as assert } from 'node:assert'
import type { Locator, Page } from 'playwright-core'

import { Wizard } from '@e2e/medicationSetup/pages/Wizard'
import { carePlan } from '@e2e/schedule/carePlan'
import { DailySchedule } from '@e2e/schedule/pages/DailySchedule'
import type { Control } from '@e2e/support/Control'
import { eventually } from '@e2e/support/eventually'
import { boxOf, holdTime } from '@e2e/support/heldTime'
import { journey, leaveAndReturn } from '@e2e/support/journey'
import { steady } from '@e2e/support/steady'
import { VitalSigns } from '@e2e/tracking/pages/VitalSigns'

const appVersion = { latest: '3.10.0', minimum: '3.9.0', releaseNotes: 'Your notes open faster.' }

type Press = (page: Page, x: number, y: number) => Promise<void>

const click: Press = (page, x, y) => page.mouse.click(x, y)
const tap: Press = (page, x, y) => page.touchscreen.tap(x, y)

const dialogs = (page: Page) => page.getByRole('dialog').count()

/** The line takes its own time, also where the page's is held; and one request follows another. */
const untilLoaded = (page: Page) =>
  eventually(async () => {
    const spinners = page.getByLabel('Loading').filter({ visible: true })
    assert.equal(await steady(() => spinners.count()), 0)
  })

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
  await page.clock.runFor(1010)
  await page.clock.resume()
  return pressAgain
}

const taking = (...times: [name: string, time: string][]) => ({
  signedInAs: 'empty' as const,
  isImpatient: true,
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

async function loggedDoses(control: Control) {
  const doses = await carePlan(control).doses('2026-06-17')
  return doses.flatMap(({ log, medication }) => (log ? [medication.name] : []))
}

async function scrollDoses(page: Page, way: number) {
  // A list that is still being filled can't be scrolled.
  const scroll = (list: Element, way: number) => {
    list.scrollTop = way
    return list.scrollTop
  }
  await eventually(async () =>
    assert.equal(await page.getByTestId('scheduleScrollView').evaluate(scroll, way), way),
  )
}

/** Opens a modal over the list of doses, and leaves another dose beneath its button. */
async function openOverDoses(
  page: Page,
  open: (schedule: DailySchedule) => Promise<unknown>,
  way = 80,
) {
  const schedule = await DailySchedule.open(page)
  await open(schedule)
  await scrollDoses(page, way)
  return schedule
}
const openAspirin = (page: Page) =>
  openOverDoses(page, (schedule) => schedule.dose('Aspirin', 'missed').click())

for (const [name, press] of Object.entries({ click, tap }))
  journey(
    `six ${name}s on "Mark as taken" take one dose, and a later one opens what lies there`,
    async ({ page, control }) => {
      const schedule = await openAspirin(page)
      const pressAgain = await answerImpatiently(page, schedule.button('Mark as taken'), press)
      assert.equal(await dialogs(page), 0)
      assert.deepEqual(await loggedDoses(control), ['Aspirin'])

      await pressAgain()
      await page.getByRole('dialog').getByText('Ibuprofen', { exact: true }).waitFor()
    },
    { ...fiveDoses, hasTouch: true },
  )

const skipped = {
  logType: 'SKIPPED',
  skipReasonType: 'OTHER',
  skipReasonNotes: 'Left for the hospital early, and without breakfast',
} as const

const logAll = async (control: Control, log?: typeof skipped) => {
  const plan = carePlan(control)
  for (const dose of await plan.doses('2026-06-17')) await plan.logDose(dose, log)
}

const allButAspirin = ['Codeine', 'Ibuprofen', 'Morphine', 'Warfarin']

for (const [button, state, left, modals] of [
  ['Mark as taken', 'missed', ['Aspirin'], 0],
  ['Un-take', 'taken', allButAspirin, 0],
  // The modal comes back, and offers "Mark as taken" in the same place.
  ['Un-skip', 'skipped', allButAspirin, 1],
] as const)
  for (const pace of [550, 850])
    journey(
      `whoever goes on pressing "${button}" each ${pace} milliseconds means one dose`,
      async ({ page, control }) => {
        const open = (doses: DailySchedule) => doses.dose('Aspirin', state).click()
        const schedule = await openOverDoses(page, open, 120)
        const { x, y, width, height } = await boxOf(schedule.button(button))
        await holdTime(page)
        for (let presses = 0; presses < 5; presses += 1) {
          await click(page, x + width / 2, y + height / 2)
          await page.clock.runFor(pace)
          await untilLoaded(page)
        }
        await page.clock.resume()
        assert.equal(await dialogs(page), modals)
        assert.deepEqual(await loggedDoses(control), left)
      },
      {
        ...fiveDoses,
        prepare: async (control) => {
          await fiveDoses.prepare(control)
          if (state === 'taken') await logAll(control)
          if (state === 'skipped') await logAll(control, skipped)
        },
      },
    )

journey(
  'whoever presses each 0.7 seconds, but in places that differ, logs every dose',
  async ({ page, control }) => {
    const schedule = await DailySchedule.open(page)
    const pressCalmly = async (button: Locator, part: number) => {
      const { x, y, width, height } = (await button.boundingBox())!
      await click(page, x + width * part, y + height / 2)
      await page.clock.runFor(700)
      await untilLoaded(page)
    }
    await boxOf(schedule.card('Warfarin'))
    await holdTime(page)
    for (const name of ['Aspirin', 'Codeine', 'Ibuprofen', 'Morphine', 'Warfarin']) {
      await pressCalmly(schedule.card(name), 0.1)
      await pressCalmly(schedule.button('Mark as taken'), 0.9)
    }
    await page.clock.resume()
    assert.equal((await loggedDoses(control)).length, 5)
  },
  { ...fiveDoses, viewport: { width: 375, height: 1200 } },
)

journey(
  'right after a dose was taken, another one opens by a press beside the place of the button',
  async ({ page }) => {
    const schedule = await openAspirin(page)
    const { x, y } = await boxOf(schedule.button('Mark as taken'))
    await holdTime(page)
    await click(page, x + 50, y + 10)
    await page.clock.runFor(400)
    assert.equal(await dialogs(page), 0)
    // The list may still be on its way, behind the spinner; an impatient finger would find nothing.
    await eventually(async () => {
      await click(page, x + 50, y + 60)
      await page.clock.runFor(600)
      assert.equal(await dialogs(page), 1)
    })
    await page.clock.resume()
    await page.getByRole('dialog').getByText('Ibuprofen', { exact: true }).waitFor()
  },
  fiveDoses,
)

async function swipeDown(page: Page, x: number, y: number) {
  const screen = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...ways: number[]) =>
    screen.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: ways.map((way) => ({ x, y: y + way })),
    })
  await touch('touchStart', 0)
  for (const way of [20, 40, 60]) await touch('touchMove', way)
  await touch('touchEnd')
}
async function turnWheelUp(page: Page, x: number, y: number) {
  await page.mouse.move(x, y)
  await page.mouse.wheel(0, -60)
}

for (const [name, scroll] of Object.entries({ swipe: swipeDown, 'turn of the wheel': turnWheelUp }))
  journey(
    `right after a dose was taken, a ${name} that begins in the place of the button moves the list`,
    async ({ page }) => {
      const schedule = await openAspirin(page)
      const { x, y } = await boxOf(schedule.button('Mark as taken'))
      await holdTime(page)
      await click(page, x + 50, y + 10)
      await page.clock.runFor(400)
      assert.equal(await dialogs(page), 0)

      const height = async () => (await schedule.dose('Ibuprofen', 'missed').boundingBox())!.y
      const before = await height()
      await eventually(async () => {
        await scroll(page, x + 50, y + 10)
        assert((await height()) > before + 20)
      })
      await page.clock.resume()
    },
    { ...fiveDoses, hasTouch: true },
  )

for (const [state, logged] of [
  ['missed', []],
  ['taken', ['Aspirin', ...allButAspirin]],
] as const)
  journey(
    `whoever goes on pressing a ${state} dose opens it, and answers nothing unread`,
    async ({ page, control }) => {
      const schedule = await DailySchedule.open(page)
      await schedule.dose('Aspirin', state).click()
      const answer = page.getByTestId('logMedicationButton')
      const { x, y } = await boxOf(answer)
      await page.keyboard.press('Escape')
      await page.getByRole('dialog').waitFor({ state: 'detached' })
      await scrollDoses(page, 120)

      await holdTime(page)
      for (const pause of [150, 700, 850, 700, 700, 700]) {
        await click(page, x + 50, y + 10)
        await page.clock.runFor(pause)
      }
      await page.clock.resume()
      await answer.waitFor()
      assert.deepEqual(await loggedDoses(control), logged)
    },
    {
      ...fiveDoses,
      prepare: async (control) => {
        await fiveDoses.prepare(control)
        if (state === 'taken') await logAll(control)
      },
    },
  )

journey(
  'an impatient finger on "Log all" opens no dose behind it',
  async ({ page, control }) => {
    const schedule = await openOverDoses(page, (doses) => doses.press('Log all, 05:00'))
    await answerImpatiently(page, schedule.button('Mark as taken'))
    assert.equal(await dialogs(page), 0)
    assert.deepEqual(await loggedDoses(control), ['Aspirin', 'Codeine'])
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
    await vitals.dailyLog.shows('TEMPERATURE', 'Logged 1 time')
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
    await eventually(async () => assert.equal(await dialogs(page), 0))
  },
  { signedInAs: 'demo', isImpatient: true, settings: { APP_VERSION: '3.9.9' } },
)

journey(
  'a double press on "Done" of a time goes no further, and "Next" beneath it responds beside the finger',
  async ({ page }) => {
    await DailySchedule.open(page)
    const wizard = new Wizard(page)
    await wizard.begin('Dexamethasone', '1,50', 'ml')
    await wizard.takeRegularly('Daily / multiple times a day')
    await wizard.choose('How many times a day?', '1')
    await wizard.next()
    await page.getByRole('button', { name: 'Reminder 1, ' }).click()
    const { x, y, width } = await boxOf(wizard.button('Done'))
    const next = (await page.getByText('Next', { exact: true }).boundingBox())!
    const both = [Math.max(x, next.x) + 5, next.y + next.height + 5] as const
    assert(both[0] < x + width && both[1] > y)

    await holdTime(page)
    await click(page, ...both)
    for (const pause of [350, 400]) {
      await page.clock.runFor(pause)
      await click(page, ...both)
      assert.equal(await dialogs(page), 0)
      assert(await wizard.button('Next').isVisible())
    }
    const forward = await boxOf(wizard.button('Next'))
    await click(page, forward.x + forward.width - 20, forward.y + forward.height / 2)
    await page.clock.resume()
    await wizard.button('Add').or(wizard.button('Done')).waitFor()
  },
  { signedInAs: 'empty', isImpatient: true },
)

journey(
  'an impatient finger on a choice neither takes the next one in the sinking list nor opens it anew',
  async ({ page }) => {
    await page.getByTestId('genderField').click()
    await answerImpatiently(page, page.getByRole('radio', { name: 'Other' }))
    await page.getByText('"gender":"OTHER_GENDER"').waitFor()
    assert.equal(await dialogs(page), 0)
  },
  { isImpatient: true, settings: { SHOWCASE: 'pickerList' } },
)
