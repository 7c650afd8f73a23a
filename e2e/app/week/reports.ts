import { Home } from '@e2e/dashboard/pages/Home'
import { Reports } from '@e2e/reports/pages/Reports'
import { SettingsPage } from '@e2e/settings/pages/SettingsPage'
import type { Journey } from '@e2e/support/journey'

const days: Record<number, string[]> = {
  17: ['Nausea Grade 2', 'Capecitabine 1 / 1 dose'],
  18: ['Nausea Grade 2', 'Capecitabine 0 / 1 dose'],
  19: ['Nausea Grade 1', '15:30 38.4 °C', 'Capecitabine 0 / 1 dose', 'Blood test'],
  22: ['Capecitabine 1 / 1 dose'],
  23: ['Headache Grade 1'],
}

export async function findWeekInReports({ page }: Journey) {
  const reports = await new Reports(page).open()
  await reports.reads(
    reports.cards(),
    'Nausea Grade 2 max. 3 times Headache Grade 1 max. 1 time',
    'Average temperature 38.4',
    'Medication adherence 50% Taken medication logs 2/4',
    'Skipped medication logs 1/4 Not logged medications 1/4',
  )
}

export async function findDaysInReports({ page }: Journey) {
  const reports = new Reports(page)
  for (const [day, passages] of Object.entries(days)) {
    await reports.openDay(`2026-06-${day}`, `${day} June 2026`)
    await reports.reads(reports.dailyReport(), ...passages)
    await reports.press('Back to Reports')
  }
}

export async function findAnswersInSettings({ page }: Journey) {
  await new Home(page).open()
  const settings = new SettingsPage(page)
  await settings.open('My questionnaires')
  await settings.button('EQ5D, 17 Jun 2026').click()
  await page.getByText('What I usually do is fairly difficult for me').waitFor()
  await new Home(page).open()
}
