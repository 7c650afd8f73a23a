import assert from 'node:assert/strict'

import { Reports } from '@e2e/reports/pages/Reports'
import { carePlan } from '@e2e/schedule/carePlan'
import { failureOn, retry } from './support/retry'
import { tour } from './support/tour'

const DETAILS = ['Temperature', 'Weight', 'Sleep', 'Blood Pressure', 'Logged medications']

tour('reports', async (given) => {
  const { page, look, untroubled, isEmpty, isTroubled } = given
  const reports = new Reports(page)
  const failure = failureOn(page)
  const period = reports.field('17 Jun 2026')
  const back = () => reports.press('Back')

  await page.getByTestId('ReportsTab').click()
  await look('home', isTroubled ? failure : reports.cards())
  if (isTroubled) {
    assert.equal(await page.getByText('No logs found').count(), 0)
    await retry(given)
    await reports.moveField('03 Jun 2026', '2026-06-01')
    await look('home with an earlier report', failure)
    await reports.reads(failure, 'It shows 3 Jun 2026 to 17 Jun 2026')
  }

  await untroubled(() => reports.openDay('2026-06-11', '11 June 2026'))
  await look('a day', reports.dailyReport())
  await back()
  if (isEmpty) return

  const seeAll = page.getByRole('button', { name: /^See all: / })
  await seeAll.first().click()
  await look('all symptoms', reports.heading('All symptoms'))
  await page.getByRole('button', { name: /^Nausea/ }).click()
  await reports.press('Key')
  await look('a symptom', reports.heading('Symptom overview'))
  await reports.open()

  for (const name of DETAILS) {
    await seeAll.and(page.getByLabel(name)).click()
    await reports.cards().waitFor({ state: 'hidden' })
    await look(name, period)
    await back()
  }
})

tour(
  "the week's notice",
  ({ page, look }) => look('notice', page.getByText('Check the summary of')),
  {
    startsAt: '2026-06-19T10:00+01:00',
    stored: { reports: { isReportsSummaryNotificationVisible: true } },
  },
)

tour(
  'the report by e-mail',
  async ({ page, look, untroubled }) => {
    const send = page.getByRole('button', { name: 'Send report' })
    await untroubled(async () => {
      await page.getByTestId('ScheduleTab').click()
      await page.getByRole('button', { name: 'Get a copy of your report' }).first().click()
    })
    await look('form', send)
    await page.getByText('Please select summary period').click()
    await look('periods', page.getByText('2 weeks'))
    await page.getByText('2 weeks').click()
    await untroubled(() => send.click())
    await look('sent', page.getByText('Your report was sent successfully!'))
  },
  { prepare: (control) => carePlan(control).addAppointment({ startDate: '2026-06-17T14:00:00Z' }) },
)
