import type { Page } from 'playwright-core'

import { DailySchedule } from '@e2e/schedule/pages/DailySchedule'
import { Symptoms } from '@e2e/tracking/pages/Symptoms'
import { daysAgo } from './bench'
import type { Bench } from './bench'
import { goBack, measureScenes, openTab } from './scenes'
import type { Scene } from './scenes'
import { timePress } from './stopwatch'

const RUNS = 5

const openDose = (page: Page) =>
  page
    .getByTestId(/^details-medication-/)
    .first()
    .click()
const chooseDay = (page: Page, days: number) => new DailySchedule(page).day(daysAgo(days)).click()

const presses: Scene[] = [
  {
    name: 'the Schedule tab, after a first visit',
    enter: (page) => DailySchedule.open(page),
    prepare: (page) => openTab(page, 'Home'),
    time: (page) => timePress(page, () => openTab(page, 'Schedule')),
    shows: (page) => page.getByTestId('mycareDaysList'),
  },
  {
    name: 'a dose',
    time: (page) => timePress(page, () => openDose(page)),
    shows: (page) => page.getByTestId('logMedicationButton'),
    undo: (page) => page.getByTestId('Log_ModalCloseButton').click(),
  },
  {
    name: 'a day of the strip',
    time: (page, run) => timePress(page, () => chooseDay(page, run + 1)),
    shows: (page) => page.getByTestId('scheduleContainer').getByRole('heading'),
  },
  {
    name: 'a symptom in the list',
    enter: async (page) => (await new Symptoms(page).open()).press('Add symptom'),
    time: (page) => timePress(page, () => new Symptoms(page).button('Nausea').first().click()),
    shows: (page) => new Symptoms(page).grade(1),
    undo: goBack,
  },
]

export const measurePresses = (bench: Bench) =>
  measureScenes(bench, 'From a press to what it shows (aim: 100 ms)', presses, RUNS)
