import { strict as assert } from 'node:assert'

import type { Control } from '@e2e/support/Control'
import { journey, leaveAndReturn, leaveApp, readMessage, returnToApp } from '@e2e/support/journey'
import { seedLogs } from '@e2e/tracking/storedLogs'
import { Reports } from './pages/Reports'

const prepare = (control: Control) =>
  seedLogs(
    control,
    ['NAUSEA', '2026-05-20T09:00', { grade: 4 }],
    ['NAUSEA', '2026-06-05T09:00', { grade: 2 }],
    ['NAUSEA', '2026-06-15T09:00', { grade: 1 }],
  )

journey(
  'figures are those of the period on show however late the answers come, also in an overview',
  async ({ page, clock, control }) => {
    const reports = await new Reports(page).open()
    await page.getByTestId('Nausea-grade_2-2').waitFor()

    const answerForMay = await reports.holdAnswers(/reports\?startDate=2026-05-01/)
    await reports.moveField('03 Jun 2026', '2026-05-01')
    await reports.moveField('01 May 2026', '2026-06-10')
    await page.getByTestId('Nausea-grade_1-1').waitFor()
    await answerForMay()
    await page.getByTestId('Nausea-grade_1-1').click()
    await page.getByText('you have logged Nausea 1 time.').waitFor()

    const answerForLastWeek = await reports.holdAnswers(/reports\?startDate=2026-06-01/)
    await reports.moveField('17 Jun 2026', '2026-06-08')
    await reports.moveField('08 Jun 2026', '2026-05-30')
    await page.getByText('you have logged Nausea 0 times.').waitFor()
    await answerForLastWeek()
    assert.ok(await page.getByText('you have logged Nausea 0 times.').isVisible())
    await reports.moveField('23 May 2026', '2026-05-20')
    await page.getByText('20 May 2026, 09:00').waitFor()

    await reports.open()
    await page.getByTestId('Nausea-grade_4-1').waitFor()
    await reports.day('2026-05-20').waitFor()

    await page.getByTestId('TrackTab').click()
    await reports.open()
    await reports.field('03 Jun 2026').waitFor()
    await page.getByTestId('Nausea-grade_2-2').waitFor()
    await reports.day('2026-06-15').waitFor()

    await reports.moveField('03 Jun 2026', '2026-05-01')
    await reports.press('Menu')
    await reports.press('My account')
    await reports.open()
    await reports.field('03 Jun 2026').waitFor()

    await page.getByTestId('TrackTab').click()
    await clock.advanceTo('2026-06-20T09:00+01:00')
    await reports.open()
    await reports.field('20 Jun 2026').waitFor()
    await page.getByTestId('Nausea-grade_1-1').waitFor()

    await clock.advanceTo('2026-06-21T07:00+01:00')
    await leaveAndReturn(page)
    await reports.field('21 Jun 2026').waitFor()
    await readMessage(page)

    await leaveApp(page)
    await seedLogs(control, ['NAUSEA', '2026-06-21T07:00', { grade: 3 }])
    await returnToApp(page)
    await page.getByTestId('Nausea-grade_3-2').waitFor()
  },
  { signedInAs: 'empty', prepare },
)

journey(
  'of two days pressed quickly the last opens, and a day that fails opens nothing',
  async ({ page, control }) => {
    const reports = await new Reports(page).open()
    await control.fail({ path: 'reports/2026-06-01', status: 500 })
    await reports.day('2026-06-01').click()
    await page.getByRole('alert').waitFor()
    assert.equal(await reports.dailyReport().count(), 0)

    const answerForFirst = await reports.holdAnswers(/reports\/2026-06-05/)
    await reports.day('2026-06-05').click()
    await reports.openDay('2026-06-15', '15 June 2026')
    await answerForFirst()
    await reports.reads(reports.dailyReport(), 'Nausea Grade 1', 'logged on 15 Jun 2026')
  },
  { signedInAs: 'empty', prepare },
)
