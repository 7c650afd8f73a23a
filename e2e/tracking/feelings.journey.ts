import { strict as assert } from 'node:assert'
import type { Page } from 'playwright-core'

import { patients } from '@backend/accounts/patients'
import { Library } from '@e2e/articles/pages/Library'
import { eventually } from '@e2e/support/eventually'
import { isInSight } from '@e2e/support/inSight'
import { journey, readMessage } from '@e2e/support/journey'
import { Slider } from '@e2e/ui/pages/Slider'
import { DailyLog } from './pages/DailyLog'
import { readLogs, seedLogs } from './storedLogs'

const NOT_SAVED = /^Sorry, your feeling may not have been saved/

const press = (page: Page, name: string) => page.getByRole('button', { name }).click()

async function saveFeeling(page: Page, share: number, question = 'How are you feeling today Tom?') {
  await new Slider(page, question, 50).touch(share)
  await press(page, 'Save and continue')
}

journey(
  'a low feeling meets the notice in the UK, is kept on its day at its time, and can be deleted',
  async ({ page, control }) => {
    const log = await new DailyLog(page).open()
    await log.chooseDay('2026-06-16')
    await log.shows('SYMPTOMS', '1 symptom')
    await log.row('FEELING').click()
    await saveFeeling(page, 0.3, 'How did you feel on 16 Jun, Tom?')
    await page.getByText('Are you struggling?').waitFor()
    assert.equal((await readLogs(control)).length, 1)
    await page.getByRole('button', { name: 'Back to Daily log' }).dblclick()
    await log.shows('FEELING', '30% in control')
    const feelings = (await readLogs(control)).filter(({ logType }) => logType === 'FEELING')
    assert.deepEqual(
      feelings.map(({ date, data }) => [date.slice(0, 15), data.value]),
      [['2026-06-16T10:0', '0.30']],
    )

    await log.row('FEELING').click()
    await page.getByText('Tue, 16 June 2026').waitFor()
    await press(page, 'Log how you feel')
    await page.getByText('30 %').waitFor()
    const scale = new Slider(page, 'How did you feel on 16 Jun, Tom?', 50)
    assert.equal(await scale.value(), 'I am somewhat struggling, 30 %')
    const words = page.getByText('I feel mostly in control')
    await words.click({ position: { x: 2, y: 10 }, force: true })
    await page.getByText('70 %').waitFor()
    await saveFeeling(page, 0.9, 'How did you feel on 16 Jun, Tom?')
    await page
      .getByRole('listitem')
      .filter({ hasText: /^10:0\d90% in control$/ })
      .waitFor()

    await page.getByTestId('deleteLoggedFeeling0').click()
    await press(page, 'Yes, delete this log')
    await page.getByTestId('deleteLoggedFeeling1').waitFor({ state: 'detached' })
    await page.getByRole('link', { name: 'Back to My Logs' }).click()
    await log.shows('FEELING', '30% in control')
  },
  {
    signedInAs: 'empty',
    prepare: (control) => seedLogs(control, ['RASH', '2026-06-16T08:00', { grade: 1 }]),
  },
)

journey(
  'help is there while a low feeling is still being saved, and a failure is told wherever the user is',
  async ({ page, control }) => {
    const log = await new DailyLog(page).open()
    const openHelp = async () => {
      await saveFeeling(page, 0.3)
      await press(page, 'Read stress management tips')
      await page.getByTestId('article-Finding calm in one breath').waitFor()
      await eventually(async () => assert.ok(await isInSight(page.getByTestId('activeTag'))))
    }
    await control.fail({ path: 'api/v1/logs', method: 'POST', status: 400, delay: 5000 })
    await log.row('FEELING').click()
    await openHelp()
    assert.equal(await page.getByText(NOT_SAVED).count(), 0)
    await page.getByText(NOT_SAVED).waitFor()
    await readMessage(page)

    await control.heal()
    await new Library(page).pressTag('ALL')
    await log.open()
    await log.row('FEELING').click()
    const saved = page.waitForResponse(/v1\/logs$/)
    await openHelp()
    await saved
    await readMessage(page)
    assert.equal(await page.getByRole('dialog').count(), 0)
    await log.open()
    await log.shows('FEELING', '30% in control')

    await log.row('FEELING').click()
    await press(page, 'Log how you feel')
    await saveFeeling(page, 0.9)
    await page.getByText(/^Would you like to rate/).waitFor()
    await press(page, 'Close')
    await page.getByText('Share your steps').waitFor()
  },
  {
    signedInAs: 'empty',
    stored: { log: { lastLog: null }, reviewPrompt: { appLaunchCount: 5 } },
  },
)

journey(
  'a low feeling meets no notice in the US, stays on its form without an answer, and is stored once by two tries',
  async ({ page, control }) => {
    const log = await new DailyLog(page).open()
    await control.fail(
      { path: 'api/v1/logs', method: 'POST', status: 504, isCarriedOut: true },
      { path: 'current/logs', status: 504 },
    )
    await log.row('FEELING').click()
    await saveFeeling(page, 0.1)
    await page.getByText(NOT_SAVED).waitFor()
    await readMessage(page)
    await page.getByText('10 %').waitFor()
    await control.heal()
    await press(page, 'Save and continue')
    await log.shows('FEELING', '10% in control')
    assert.equal((await readLogs(control)).length, 1)
  },
  {
    signedInAs: 'empty',
    zone: 'America/Los_Angeles',
    prepare: (control) =>
      control.changeAccount(patients.empty.email, {
        record: { email: patients.empty.email, territory: { code: 'US' } },
      }),
  },
)
