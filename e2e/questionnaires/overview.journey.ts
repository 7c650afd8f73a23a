/*
 * Checks that Home and the settings agree with the answers given to standard questionnaires. The
 * preparation schedules four of them in two programmes, one already answered; the journey then
 * completes FACTG and looks up both finished ones in the settings.
 */
import assert from 'node:assert/strict'

import { Home } from '@e2e/dashboard/pages/Home'
import { carePlan } from '@e2e/schedule/carePlan'
import { SettingsPage } from '@e2e/settings/pages/SettingsPage'
import { journey } from '@e2e/support/journey'
import { StandardQuestionnaire } from './pages/StandardQuestionnaire'

const study = { projectUuid: 'study', projectName: 'Study' }
const trial = { projectUuid: 'trial', projectName: 'Trial' }

/**
 * Becomes one log per entry, all at the same moment. The health value "0.29" is what the settings
 * later show as 29%.
 */
const answeredToday = Object.entries({
  HEALTH_TODAY: '0.29',
  MOBILITY: 1,
  SELF_CARE: 1,
  USUAL_ACTIVITIES: 2,
  PAIN_DISCOMFORT: 3,
  ANXIETY_DEPRESSION: 2,
}).map(([logType, value]) => ({ logType, data: { value }, date: '2026-06-17T08:00:00.000Z' }))

journey(
  'the card on Home follows the answers, and the settings list them',
  async ({ page }) => {
    const home = new Home(page)
    const rows = home.card(/, day \d/)
    const readRows = async () => (await rows.allInnerTexts()).map((row) => row.split(/\n+/))
    await home.card('3 questionnaires to complete today for the Study, 2 remaining').click()
    await home.card('1 questionnaire to complete today for the Trial').click()
    // Waits for the fourth row, because allInnerTexts reads whatever is there without waiting.
    await rows.nth(3).waitFor()
    // Today is 17 June: FACTG, due on the 14th, is 3 days overdue, and its day 14 is shown as day
    // 15. EQ5D has all its answers and so no counter.
    assert.deepEqual(await readRows(), [
      ['FACTG, day 15', 'Overdue by 3 days', '0/7'],
      ['EQ5D, day 1'],
      ['QLQC30, day 1', 'Final day to complete', '0/30'],
      ['BN20, day 1', '0/20'],
    ])
    assert.ok(await home.card('EQ5D').isDisabled())

    await home.card('FACTG').click()
    const questionnaire = new StandardQuestionnaire(page)
    await questionnaire.begin()
    // The fifth option is "Very much", which the settings must show for question 1 later on.
    await questionnaire.answer('1/7', 5)
    await questionnaire.shows('2/7')
    await page.keyboard.press('Escape')
    await questionnaire.press('Quit anyway')
    await home.card(/FACTG.*1\/7/).click()
    // The first answer survived quitting, so the form goes on at 2/7.
    for (const number of [2, 3, 4, 5, 6, 7]) await questionnaire.answer(`${number}/7`, 1)
    await page.getByText(/^Thank you for contributing/).waitFor()
    await page.clock.fastForward(4000)
    await home.card('1 questionnaire completed for the Trial').waitFor()

    const settings = new SettingsPage(page)
    await settings.open('My questionnaires')
    await settings.button('FACTG, 14 Jun 2026').click()
    await page.getByText(/^7\. /).waitFor()
    // The answer stands beside the question, so the text is read from their common parent.
    assert.match(await page.getByText(/^1\. /).locator('..').innerText(), /Very much$/)
    await settings.button('EQ5D, 17 Jun 2026').click()
    assert.match(
      await page
        .getByText(/^YOUR /)
        .last()
        .locator('..')
        .innerText(),
      /\n29%$/,
    )
  },
  {
    signedInAs: 'empty',
    zone: 'America/New_York',
    // In New York, midnight UTC on 14 June is still 20:00 on the 13th, yet the app must go by the
    // 14th. The third entry names no type and appears as EQ5D.
    async prepare(control) {
      const { addQuestionnaire: add } = carePlan(control)
      await add({ ...study, questionnaireType: 'QLQC30', date: '2026-06-15' })
      await add({ ...study, questionnaireType: 'BN20', date: '2026-06-17' })
      await add({ ...study, date: '2026-06-17', logs: answeredToday })
      await add({
        ...trial,
        questionnaireType: 'FACTG',
        date: '2026-06-14T00:00:00.000Z',
        day: 14,
        responseWindow: 7,
      })
    },
  },
)
