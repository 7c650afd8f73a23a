import type { Page } from 'playwright-core'

import { Reports } from '@e2e/reports/pages/Reports'
import { daysAgo } from './bench'
import type { Bench } from './bench'
import { goBack, measureScenes } from './scenes'
import type { Scene } from './scenes'
import { settle, timeAnswer } from './stopwatch'

const RUNS = 3
const YEAR = 364
const FORTNIGHT = 14

const chooseStart = (page: Page, day: string) => page.locator('input[type=date]').fill(day)

function timePeriod(page: Page, days: number) {
  const day = daysAgo(days)
  return timeAnswer(page, () => chooseStart(page, day), `reports.*startDate=${day}`)
}

/** From the usual period to a year and back, with the field of the first day left open. */
const yearOf = ({ enter, ...scene }: Required<Pick<Scene, 'name' | 'enter' | 'shows'>>): Scene => ({
  ...scene,
  async enter(page) {
    await settle(page, () => enter(page))
    await page
      .getByRole('button', { name: /^\d\d \w+ \d{4}$/ })
      .first()
      .click()
  },
  time: (page) => timePeriod(page, YEAR),
  undo: (page) => timePeriod(page, FORTNIGHT),
  leave: (page) => new Reports(page).press('Done'),
})

const reports = [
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
