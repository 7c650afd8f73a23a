import { Home } from '@e2e/dashboard/pages/Home'
import { DailySchedule } from '@e2e/schedule/pages/DailySchedule'
import { Symptoms } from '@e2e/tracking/pages/Symptoms'
import { daysAgo } from './bench'
import type { Bench } from './bench'
import { measureScenes } from './scenes'
import type { Scene } from './scenes'
import { timePress } from './stopwatch'

const RUNS = 5

const presses: Scene[] = [
  {
    name: 'the Schedule tab, after a first visit',
    enter: (page) => DailySchedule.open(page),
    prepare: (page) => new Home(page).open(),
    time: (page) => timePress(page, () => DailySchedule.open(page)),
    shows: (page) => new DailySchedule(page).list(),
  },
  {
    name: 'a dose',
    time: (page) =>
      timePress(page, () =>
        new DailySchedule(page)
          .card(/^\d\d:\d\d, /)
          .first()
          .click(),
      ),
    shows: (page) => new DailySchedule(page).timeField(),
    undo: (page) => new DailySchedule(page).press('Close'),
  },
  {
    name: 'a day of the strip',
    time: (page, run) =>
      timePress(page, () => new DailySchedule(page).day(daysAgo(run + 1)).click()),
    shows: (page) => new DailySchedule(page).list().getByRole('heading'),
  },
  {
    name: 'a symptom in the list',
    enter: async (page) => (await new Symptoms(page).open()).press('Add symptom'),
    time: (page) => timePress(page, () => new Symptoms(page).button('Nausea').first().click()),
    shows: (page) => new Symptoms(page).grade(1),
    undo: (page) => new Symptoms(page).press('Back'),
  },
]

export const measurePresses = (bench: Bench) =>
  measureScenes(bench, 'From a press to what it shows (aim: 100 ms)', presses, RUNS)
