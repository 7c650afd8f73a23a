import { strict as assert } from 'node:assert'
import type { Locator, Page } from 'playwright-core'

import { patients } from '@backend/accounts/patients'
import { weeklyCheckIn } from '@backend/questionnaires/specs'
import { Wizard } from '@e2e/medicationSetup/pages/Wizard'
import { CustomQuestionnaire } from '@e2e/questionnaires/pages/CustomQuestionnaire'
import { storedAnswers } from '@e2e/questionnaires/storedAnswers'
import { carePlan } from '@e2e/schedule/carePlan'
import { DailySchedule } from '@e2e/schedule/pages/DailySchedule'
import { ManageSchedule } from '@e2e/schedule/pages/ManageSchedule'
import { eventually } from '@e2e/support/eventually'
import { boxOf, holdTime } from '@e2e/support/heldTime'
import { journey, leaveAndReturn } from '@e2e/support/journey'
import { DailyLog } from '@e2e/tracking/pages/DailyLog'
import { Symptoms } from '@e2e/tracking/pages/Symptoms'

/** Presses a button, and its place again 0.3 seconds after that has brought what is expected. */
async function pressTwice(page: Page, button: Locator, brought: Locator) {
  await button.scrollIntoViewIfNeeded()
  const { x, y, width, height } = await boxOf(button)
  const press = () => page.mouse.click(x + width / 2, y + height / 2)
  await holdTime(page)
  await press()
  await eventually(async () => {
    await page.clock.runFor(2)
    assert(await brought.isVisible())
  })
  await page.clock.runFor(300)
  await press()
  await page.clock.runFor(100)
  await page.clock.resume()
  await brought.waitFor()
}

journey(
  'a double press on "Next" does not save a medicine whose last step nobody has seen',
  async ({ page, control }) => {
    await DailySchedule.open(page)
    const wizard = new Wizard(page)
    await wizard.begin('Dexamethasone', '1,50', 'ml')
    await wizard.takeRegularly('Daily / multiple times a day')
    await wizard.choose('How many times a day?', '1')
    await wizard.next()
    await wizard.pick('Reminder 1', '08:00')
    await pressTwice(page, wizard.button('Next'), wizard.button('Done'))
    assert.deepEqual(await carePlan(control).medications(), [])
    await wizard.finish()
  },
  { signedInAs: 'empty' },
)

const optional = ['about', 'help', 'more'].map((id, place) => ({
  ...weeklyCheckIn.questions.find((question) => question.id === id)!,
  index: place + 1,
}))

journey(
  'a double press on "Next" skips no question',
  async ({ page, control }) => {
    const form = new CustomQuestionnaire(page)
    await form.openFromSchedule('Weekly check-in')
    await form.press('Start')
    await form.asks('Before you start')
    const second = page.getByRole('heading', { name: 'What would you like help with?' })
    await pressTwice(page, form.button('Next'), second)
    const answered = (await storedAnswers(control)).answers.map(({ questionId }) => questionId)
    assert.deepEqual(answered, ['about'])
    await form.nextTo('Is there anything else to tell us?')
  },
  {
    signedInAs: 'empty',
    async prepare(control) {
      const spec = { ...weeklyCheckIn, questions: optional }
      await control.send('POST', `questionnaire-types/${patients.empty.email}`, spec)
      await carePlan(control).addQuestionnaire({
        questionnaireUserEventId: spec.title,
        questionnaireType: spec.title,
        questionnaireTypeId: spec.id,
        projectName: 'Study',
        date: '2026-06-17',
      })
    },
  },
)

journey(
  'a double press opens a screen, a menu or a question, and neither answers nor closes it',
  async ({ page }) => {
    const symptoms = await new Symptoms(page).open()
    const search = page.getByRole('searchbox')
    await pressTwice(page, symptoms.button('Add symptom'), search)

    const back = page.getByRole('button', { name: 'Back', exact: true }).filter({ visible: true })
    await pressTwice(page, back, symptoms.button('Add symptom'))
    await pressTwice(page, back, new DailyLog(page).row('SYMPTOMS'))
    assert.equal(
      await page.getByText('Settings', { exact: true }).filter({ visible: true }).count(),
      0,
    )

    await DailySchedule.open(page)
    const medicine = page.getByTestId('AddMedicationButton')
    await pressTwice(page, page.getByTestId('AddScheduleItemButton'), medicine)
    await page.keyboard.press('Escape')

    const manage = await ManageSchedule.open(page)
    await manage.press('Blood test')
    const question = manage.button('Yes, delete this appointment')
    await pressTwice(page, manage.button(/^Delete this appointment/), question)
  },
  { signedInAs: 'demo' },
)

journey(
  'a double press on "Save" of a dangerous check-in leaves its warning to be read',
  async ({ page, clock }) => {
    const symptoms = await new Symptoms(page).open()
    await symptoms.begin('Headache', 2)
    await symptoms.press('Save')
    await symptoms.button(/Headache/).waitFor()
    await clock.advanceTo('2026-06-18T08:00+01:00')
    await leaveAndReturn(page)
    await page.getByText('Last time you said you had headache').waitFor()
    await symptoms.grade(3).click()
    const warning = page.getByText('You have logged a grade 3 symptom')
    await pressTwice(page, symptoms.button('Save'), warning)
  },
  { signedInAs: 'empty' },
)
