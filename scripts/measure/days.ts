import { DailySchedule } from '@e2e/schedule/pages/DailySchedule'
import { DailyLog } from '@e2e/tracking/pages/DailyLog'
import { daysAgo } from './bench'
import type { Bench } from './bench'
import { measureScenes } from './scenes'
import type { Scene } from './scenes'
import { timeAnswer } from './stopwatch'

const RUNS = 5
/** The nearer days have come with the day before, and would wait for no answer. */
const DAYS_OF_A_SWIPE = 4

const days: Scene[] = [
  {
    name: 'Schedule',
    enter: (page) => DailySchedule.open(page),
    time: (page) =>
      timeAnswer(page, () => new DailySchedule(page).swipe(DAYS_OF_A_SWIPE), 'current/schedule'),
    shows: (page) => page.getByTestId(/^details-medication-.*_taken$/),
  },
  {
    name: 'Track',
    enter: (page) => new DailyLog(page).open(),
    time(page, run) {
      const day = daysAgo(run + 1)
      return timeAnswer(page, () => new DailyLog(page).chooseDay(day), `logs.*startDate=${day}`)
    },
    shows: (page) => new DailyLog(page).row('TEMPERATURE').getByText('°C'),
  },
]

export const measureDays = (bench: Bench) =>
  measureScenes(bench, 'Another day, from its answer (aims: 200 ms, 2 x)', days, RUNS)
