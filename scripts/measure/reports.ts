import type { Page } from 'playwright-core'

import { Reports } from '@e2e/reports/pages/Reports'
import { daysAgo } from './bench'
import type { Bench } from './bench'
import { measureScenes } from './scenes'
import type { Scene } from './scenes'
import { settle, timeAnswer } from './stopwatch'

const RUNS = 3
const YEAR = 364
const FORTNIGHT = 14

async function startPeriod(page: Page, days: number) {
  const field = page.getByRole('button', { name: /^\d\d \w+ \d{4}$/ }).first()
  // A field that is opened asks for its report again, which must not be counted in the next one's time.
  await settle(page, () => field.click())
  const day = daysAgo(days)
  const choose = () => page.locator('input[type=date]').fill(day)
  const time = await timeAnswer(page, choose, `reports.*startDate=${day}`)
  await settle(page, () => new Reports(page).press('Done'))
  return time
}

const yearOf = (scene: Pick<Scene, 'name' | 'enter' | 'shows'>): Scene => ({
  ...scene,
  time: (page) => startPeriod(page, YEAR),
  undo: (page) => startPeriod(page, FORTNIGHT),
})

const goBack = (page: Page) => page.getByRole('button', { name: /back/i }).first().click()

export const reports = [
  yearOf({
    name: 'the home of the reports',
    enter: (page) => new Reports(page).open(),
    shows: (page) => page.getByTestId(/^chartMarks-/),
  }),
  yearOf({
    name: 'the worst symptom',
    enter: (page) =>
      page
        .getByTestId(/-grade_\d-\d+$/)
        .first()
        .click(),
    shows: (page) => page.getByTestId(/^color_.*-grade_/),
  }),
  yearOf({
    name: 'all temperatures',
    enter: (page) => goBack(page).then(() => new Reports(page).press('See all: Temperature')),
    shows: (page) => page.getByTestId(/^temperatureRange-/),
  }),
  yearOf({
    name: 'all medications',
    enter: (page) =>
      goBack(page).then(() => new Reports(page).press('See all: Logged medications')),
    shows: (page) => page.getByText('Amoxicillin').filter({ visible: true }),
  }),
]

export const measureReports = (bench: Bench) =>
  measureScenes(bench, "A year's report, from its answer (aim: 1000 ms)", reports, RUNS)
