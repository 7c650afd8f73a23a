import type { Page } from 'playwright-core'

import { Chart } from '@e2e/reports/pages/Chart'
import { Reports } from '@e2e/reports/pages/Reports'
import { daysAgo } from './bench'
import type { Bench } from './bench'
import { measureScenes } from './scenes'
import type { Scene } from './scenes'
import { settle, timeAnswer } from './stopwatch'

const RUNS = 3
const YEAR = 364
const FORTNIGHT = 14

function timePeriod(page: Page, days: number) {
  const day = daysAgo(days)
  return timeAnswer(page, () => new Reports(page).turnPicker(day), `reports.*startDate=${day}`)
}

/** From the usual period to a year and back, while the picker of the first day stays open. */
const yearOf = ({ enter, ...scene }: Required<Pick<Scene, 'name' | 'enter' | 'shows'>>): Scene => ({
  ...scene,
  async enter(page) {
    await settle(page, () => enter(page))
    await new Reports(page).firstDay().click()
  },
  time: (page) => timePeriod(page, YEAR),
  undo: (page) => timePeriod(page, FORTNIGHT),
  leave: (page) => new Reports(page).closePicker(),
})

const pressAfterBack = async (page: Page, name: string) => {
  const reports = new Reports(page)
  await reports.press('Back')
  await reports.press(name)
}

const reports = [
  yearOf({
    name: 'the home of the reports',
    enter: (page) => new Reports(page).open(),
    shows: (page) => new Chart(page, 'Your wellbeing').picture,
  }),
  yearOf({
    name: 'the worst symptom',
    enter: (page) =>
      new Reports(page)
        .button(/ Grade \d/)
        .first()
        .click(),
    shows: (page) => new Chart(page, 'Symptom severity').picture,
  }),
  yearOf({
    name: 'all temperatures',
    enter: (page) => pressAfterBack(page, 'See all: Temperature'),
    shows: (page) => new Chart(page, 'Temperature').picture,
  }),
  yearOf({
    name: 'all medications',
    enter: (page) => pressAfterBack(page, 'See all: Logged medications'),
    shows: (page) => page.getByText('Amoxicillin').filter({ visible: true }),
  }),
]

export const measureReports = (bench: Bench) =>
  measureScenes(bench, "A year's report, from its answer (aim: 1000 ms)", reports, RUNS)
