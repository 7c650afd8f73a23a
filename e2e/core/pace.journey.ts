import { strict as assert } from 'node:assert'
import type { Locator, Page } from 'playwright-core'

import { patients } from '@backend/accounts/patients'
import { Wizard } from '@e2e/medicationSetup/pages/Wizard'
import { CustomQuestionnaire } from '@e2e/questionnaires/pages/CustomQuestionnaire'
import { carePlan } from '@e2e/schedule/carePlan'
import { DailySchedule } from '@e2e/schedule/pages/DailySchedule'
import type { Control } from '@e2e/support/Control'
import { boxOf, holdTime, pressTwice } from '@e2e/support/heldTime'
import type { Journey } from '@e2e/support/journey'
import { journey } from '@e2e/support/journey'
import { VitalSigns } from '@e2e/tracking/pages/VitalSigns'
import { readLogs, seedLogs } from '@e2e/tracking/storedLogs'
import type { Seed } from '@e2e/tracking/storedLogs'

/** Whatever came has been seen by then. */
const look = (page: Page) => page.waitForTimeout(1000)

/** Presses the place of a button several times, each so many milliseconds. */
async function pressEach(page: Page, pace: number, button: Locator, presses: number) {
  const { x, y, width, height } = await boxOf(button)
  await holdTime(page)
  for (let count = 0; count < presses; count += 1) {
    await page.mouse.click(x + width / 2, y + height / 2)
    await page.clock.runFor(pace)
  }
  await page.clock.runFor(1000)
  await page.clock.resume()
}

const SHORT_QUESTIONNAIRE = {
  id: 'short',
  title: 'Short',
  introductionText: '',
  completionText: 'Thank you.',
  imageUrl: '',
  questions: ['First', 'Second', 'Third'].map((title, order) => ({
    ...{ id: title, title, order, type: 'freeText', required: false, data: {} },
  })),
}

const openQuestionnaire = async (control: Control) => {
  const { id, title } = SHORT_QUESTIONNAIRE
  await control.send('POST', `questionnaire-types/${patients.empty.email}`, SHORT_QUESTIONNAIRE)
  await carePlan(control).addQuestionnaire({
    questionnaireUserEventId: title,
    questionnaireType: title,
    questionnaireTypeId: id,
    projectName: 'Study',
    date: '2026-06-17',
  })
}

// So many that "Log your temperature" lies where the form has "Save".
const HOURS = ['01', '02', '03', '04', '05', '06', '07']
const readings = HOURS.map((hour): Seed => ['TEMPERATURE', `2026-06-17T${hour}:00`, { value: 37 }])

/** Leads to a button, and gives it with what it brings, and what a second press there would change. */
type Way = (journey: Journey) => Promise<{
  button: Locator
  brought: Locator
  isLeftAlone: () => Promise<unknown>
}>

const ways: Record<string, { prepare?: (control: Control) => Promise<unknown>; reach: Way }> = {
  '"Log your temperature" saves no reading': {
    prepare: (control) => seedLogs(control, ...readings),
    async reach({ page, control }) {
      const vitals = new VitalSigns(page)
      await vitals.dailyLog.open()
      await vitals.open('TEMPERATURE')
      return {
        button: vitals.button('Log your temperature'),
        brought: vitals.temperature(),
        isLeftAlone: async () => assert.equal((await readLogs(control)).length, readings.length),
      }
    },
  },
  '"Select" in a sheet does not reach the tab beneath it': {
    async reach({ page }) {
      await DailySchedule.open(page)
      const wizard = new Wizard(page)
      await wizard.openMenu('AddMedicationButton')
      await wizard.find('Dexamethasone')
      await page.getByRole('button', { name: 'Unit, ' }).click()
      return {
        button: wizard.button('Select'),
        brought: page.getByTestId('DosageForm'),
        isLeftAlone: async () => assert.equal(await page.getByRole('dialog').count(), 0),
      }
    },
  },
  '"Next" does not send a questionnaire with its last question unseen': {
    prepare: openQuestionnaire,
    async reach({ page }) {
      const form = new CustomQuestionnaire(page)
      await form.openFromSchedule('Short')
      await form.press('Start')
      await look(page)
      await form.nextTo('Second')
      await look(page)
      const last = page.getByRole('heading', { name: 'Third' })
      return { button: form.button('Next'), brought: last, isLeftAlone: () => last.waitFor() }
    },
  },
}

for (const [name, { prepare, reach }] of Object.entries(ways))
  for (const pause of [600, 750])
    journey(
      `a second press after ${pause} milliseconds on ${name}`,
      async (given) => {
        const { button, brought, isLeftAlone } = await reach(given)
        await pressTwice(given.page, button, brought, pause)
        await look(given.page)
        await isLeftAlone()
      },
      { signedInAs: 'empty', isImpatient: true, prepare },
    )

const saving = '"Log your temperature" saves no reading'
journey(
  `however often it is pressed, ${saving}`,
  async (given) => {
    const { button, brought, isLeftAlone } = await ways[saving].reach(given)
    await pressEach(given.page, 700, button, 7)
    await brought.waitFor()
    await isLeftAlone()
  },
  { signedInAs: 'empty', isImpatient: true, prepare: ways[saving].prepare },
)

journey(
  'in the wizard of medicines, Back counts each 0.6 seconds, and Next once a second: no haste saves one',
  async ({ page }) => {
    await DailySchedule.open(page)
    const wizard = new Wizard(page)
    const reminder = page.getByRole('button', { name: 'Reminder 1, ' })
    await wizard.begin('Dexamethasone', '2')
    await wizard.takeRegularly('Daily / multiple times a day')
    await wizard.choose('How many times a day?', '1')
    await wizard.next()
    await reminder.click()
    await look(page)
    await wizard.press('Done')
    await page.getByRole('dialog').waitFor({ state: 'detached' })
    await look(page)
    await wizard.next()
    await pressEach(page, 600, page.getByTestId('BackButton'), 3)
    await page.getByTestId('DosageForm').waitFor()

    const next = wizard.button('Next')
    await pressEach(page, 1000, next, 2)
    await reminder.waitFor()
    for (const pace of [600, 750]) {
      await pressEach(page, pace, next, 6)
      await wizard.button('Done').waitFor()
      await page.getByTestId('BackButton').click()
    }
  },
  { signedInAs: 'empty', isImpatient: true },
)
