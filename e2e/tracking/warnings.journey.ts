import { strict as assert } from 'node:assert'
import type { Page } from 'playwright-core'

import { patients } from '@backend/accounts/patients'
import { eventually } from '@e2e/support/eventually'
import { boxOf, holdTime, pressTwice } from '@e2e/support/heldTime'
import { holdRequests } from '@e2e/support/holdRequests'
import { journey, leaveAndReturn, readMessage } from '@e2e/support/journey'
import type { Journey } from '@e2e/support/journey'
import { Symptoms } from './pages/Symptoms'
import { VitalSigns } from './pages/VitalSigns'
import { readLogs } from './storedLogs'

const { email } = patients.empty
const BESIDE_THE_CARD = [5, 5] as const
const LOGS = '**/api/v1/logs'

async function enterFever(page: Page) {
  const vitals = new VitalSigns(page)
  await vitals.dailyLog.open()
  await vitals.open('TEMPERATURE')
  await vitals.temperature().fill('39.5')
}

async function enterBloodPressure({ page }: Journey) {
  const vitals = new VitalSigns(page)
  await vitals.dailyLog.open()
  await vitals.open('BLOOD_PRESSURE')
  await vitals.type('Higher number', '200')
  await vitals.type('Lower number', '120')
}

const enterSymptom = async ({ page }: Journey) =>
  (await new Symptoms(page).open()).begin('Headache', 3)

async function answerCheckIn({ page, clock }: Journey) {
  const symptoms = await new Symptoms(page).open()
  await symptoms.begin('Headache', 2)
  await symptoms.press('Save')
  await symptoms.button(/Headache/).waitFor()
  await clock.advanceTo('2026-06-18T08:00+01:00')
  await leaveAndReturn(page)
  await page.getByText('Last time you said you had headache').waitFor()
  await symptoms.grade(3).click()
}

for (const [value, enter, words] of [
  ['temperature', ({ page }: Journey) => enterFever(page), /logged high temperature/],
  ['blood pressure', enterBloodPressure, /logged high blood pressure/],
  ['symptom', enterSymptom, /logged a grade 3 symptom/],
  ['check-in', answerCheckIn, /logged a grade 3 symptom/],
] as const)
  journey(
    `the warning of a dangerous ${value} stays for whoever goes on pressing "Save", and goes by its own button`,
    async (given) => {
      const { page } = given
      await enter(given)
      const warning = page.getByText(words)
      const save = page.getByRole('button', { name: 'Save', exact: true }).filter({ visible: true })
      await pressTwice(page, save, warning, 900)

      await page.clock.fastForward(2000)
      await page.mouse.click(...BESIDE_THE_CARD)
      await readMessage(page)
      assert(await warning.isVisible())
      await page.getByRole('button', { name: 'I understand' }).click()
      await warning.waitFor({ state: 'detached' })
    },
    {
      signedInAs: 'empty',
      stored: { log: { selectedLogTypes: { SYMPTOMS: true, BLOOD_PRESSURE: true } } },
    },
  )

journey(
  'neither Enter nor Escape closes a warning unread',
  async ({ page }) => {
    await enterFever(page)
    await page.getByRole('button', { name: 'Save', exact: true }).filter({ visible: true }).focus()
    await page.keyboard.press('Enter')
    const warning = page.getByText(/logged high temperature/)
    await warning.waitFor()
    await page.keyboard.press('Enter')
    await page.keyboard.press('Escape')
    await page.clock.fastForward(2000)
    await readMessage(page)
    assert(await warning.isVisible())

    await page.keyboard.press('Escape')
    await warning.waitFor({ state: 'detached' })
  },
  { signedInAs: 'empty' },
)

journey(
  'what a project says of a value is read, also when it comes as the advice is being closed',
  async ({ page }) => {
    const release = await holdRequests(page, LOGS)
    await enterFever(page)
    await page.getByRole('button', { name: 'Save', exact: true }).filter({ visible: true }).click()
    const understood = page.getByRole('button', { name: 'I understand' })
    await page.clock.fastForward(6000)
    await boxOf(understood)
    await page.clock.fastForward(2000)

    await holdTime(page)
    await understood.click()
    await page.clock.runFor(50)
    const answered = page.waitForResponse(/current\/logs/)
    release()
    await answered
    const note = page.getByText('Note from Fever study:')
    await page.clock.runFor(1000)
    await page.keyboard.press('Escape')
    await page.clock.runFor(1000)
    await page.clock.resume()
    assert(await note.isVisible())
  },
  {
    signedInAs: 'empty',
    prepare: (control) =>
      control.changeAccount(email, {
        record: {
          email,
          projects: [{ projectId: 'fever', name: 'Fever study', consentGiven: true }],
        },
      }),
  },
)

journey(
  'a check-in is back after its warning as it was sent, and is saved again only once that has failed',
  async (given) => {
    const { page, control } = given
    await answerCheckIn(given)
    const symptoms = new Symptoms(page)
    const save = symptoms.button('Save')
    async function saveOnSlowLine() {
      const release = await holdRequests(page, LOGS)
      await save.click()
      await page.clock.fastForward(6000)
      await symptoms.press('I understand')
      await save.waitFor()
      assert(await save.isDisabled())
      await symptoms.grade(1).click()
      release()
    }
    await control.fail({ path: 'api/v1/logs', method: 'POST', status: 400, times: 1 })
    await saveOnSlowLine()
    await eventually(async () => assert(await save.isEnabled()))

    await saveOnSlowLine()
    await page.getByText('Last time you said').waitFor({ state: 'detached' })
    const grades = (await readLogs(control)).map(({ data }) => data.grade)
    assert.deepEqual(grades, [3, 2])
  },
  { signedInAs: 'empty' },
)
