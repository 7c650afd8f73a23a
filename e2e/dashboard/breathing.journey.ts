import assert from 'node:assert/strict'

import { breathingCards } from '@/dashboard/breathing/breathingCards'
import { journey } from '@e2e/support/journey'
import { eventsOf, waitForTold } from '@e2e/support/told'
import { DailyLog } from '@e2e/tracking/pages/DailyLog'
import { Home } from './pages/Home'

journey(
  'an exercise guides the breath, and when its time ends only it closes',
  async (trip) => {
    const { page, clock } = trip
    const home = new Home(page)
    const exercise = page.getByTestId('breathing-modal')
    await home.card('Sleep well').click()
    await exercise.getByText('Breathe in').waitFor()
    await clock.advance(4000)
    await exercise.getByText('Hold').waitFor()
    await clock.advance(7000)
    await exercise.getByText('Breathe out').waitFor()
    await exercise.getByRole('button', { name: 'Close' }).click()

    // The time of the exercise that was closed runs out during this one.
    await home.card('Breathing relaxation').click()
    await exercise.waitFor()
    await clock.advance(60_000)
    const log = await new DailyLog(page).open()
    await log.customise()
    assert.equal(await exercise.count(), 1)
    await clock.advance(120_000)
    await exercise.waitFor({ state: 'detached' })
    await page.getByRole('heading', { name: 'Choose what to track' }).waitFor()

    const opened = 'openedAppDashboardBreathingLongDescriptionBreathingModal'
    const told = await waitForTold(trip, (heard) => eventsOf(heard, opened).length > 0)
    assert.deepEqual(
      eventsOf(told, opened).map(({ item }) => item),
      [breathingCards[2]],
    )
  },
  { signedInAs: 'empty', withAnalytics: true },
)
