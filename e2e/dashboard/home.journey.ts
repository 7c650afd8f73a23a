import assert from 'node:assert/strict'
import type { Page } from 'playwright-core'

import { patients } from '@backend/accounts/patients'
import { carePlan } from '@e2e/schedule/carePlan'
import { DailySchedule } from '@e2e/schedule/pages/DailySchedule'
import { untilAtRest, watchSettling } from '@e2e/screens/support/settling'
import { SettingsPage } from '@e2e/settings/pages/SettingsPage'
import { eventually } from '@e2e/support/eventually'
import { isInSight } from '@e2e/support/inSight'
import { journey, leaveAndReturn } from '@e2e/support/journey'
import { eventsOf, waitForTold } from '@e2e/support/told'
import { DailyLog } from '@e2e/tracking/pages/DailyLog'
import { readLogs, seedLogs } from '@e2e/tracking/storedLogs'
import { Home } from './pages/Home'

const { email } = patients.empty

const reachesOpacity = (page: Page, testId: string, opacity: number) =>
  page.waitForFunction(
    ([id, wanted]) =>
      getComputedStyle(document.querySelector(`[data-testid="${id}"]`)!).opacity === wanted,
    [testId, String(opacity)],
  )

journey(
  'Home greets by the time of day and on a birthday, and its header folds with the scroll',
  async ({ page, clock }) => {
    const home = new Home(page)
    await home.greets('Good Morning, Maya!')
    await clock.advanceTo('2026-05-13T12:05-07:00')
    await home.greets('Good Afternoon, Maya!')
    await clock.advanceTo('2026-05-13T23:00-07:00')
    await home.greets('Good Evening, Maya!')
    await clock.advanceTo('2026-05-14T00:05-07:00')
    await home.greets('Happy birthday, Maya!')

    // Well past the fold: the new day's answers still change the height of the blocks.
    await page.getByText('Breathing guides').waitFor()
    await home.scrollTo(600)
    await reachesOpacity(page, 'homeScreenHeaderCoverContainer', 0)
    await reachesOpacity(page, 'homeScreenNavigationHeaderGround', 1)
    await home.scrollTo(0)
    await reachesOpacity(page, 'homeScreenHeaderCoverContainer', 1)
    await reachesOpacity(page, 'homeScreenNavigationHeaderGround', 0)
  },
  { signedInAs: 'demo', zone: 'America/Los_Angeles', startsAt: '2026-05-13T10:00-07:00' },
)

journey(
  'what a card unfolds comes into sight, and is there as it was left on the way back from another',
  async ({ page }) => {
    const home = new Home(page)
    // The courses come last, and their block grows with them.
    await home.card('Saving your energy').waitFor()
    await home.card('4 medications scheduled today').click()
    await eventually(async () => assert.ok(await isInSight(home.card('21:00 Capecitabine'))))
    await home.unfolded()
    await home.card('Learn about the app').scrollIntoViewIfNeeded()
    const place = await home.scrolledTo()
    await home.card('Learn about the app').click()
    await page.getByRole('button', { name: 'Back' }).first().click()
    await home.card('Learn about the app').waitFor()
    await home.unfolded()
    assert.equal(await home.scrolledTo(), place)
  },
  { signedInAs: 'demo' },
)

journey(
  'the cards lead to the schedule of today, and follow what is taken and attended there',
  async ({ page }) => {
    const home = new Home(page)
    const badge = page.getByTestId('scheduleBadgeLabel')
    await badge.getByText('2').waitFor()
    const schedule = await DailySchedule.open(page)
    await schedule.day('2026-06-16').click()
    await schedule.restsOn('Tue16Jun')

    await home.open()
    await home.card('Today’s schedule (0/3)').waitFor()
    await home.card('2 medications scheduled today, 2 remaining').click()
    await home.card('08:00 Letrozole 10mg').click()
    await schedule.restsOn('Today')
    await schedule.dose('Letrozole', 'missed').click()
    await schedule.press('Mark as taken')
    await badge.getByText('1').waitFor()

    await home.open()
    await home.card('2 medications scheduled today, 1 remaining').waitFor()
    await home.card('08:00 Letrozole 10mg Done').waitFor()
    await home.card('1 appointment scheduled today').click()
    await home.card('08:30-09:30 Scan At Riverside With Dr Anand').click()
    await schedule.card('Scan').click()
    await schedule.press('Mark as attended')
    await badge.waitFor({ state: 'detached' })

    await home.open()
    await home.card('1 appointment attended today').waitFor()
    await home.card('Today’s schedule (2/3)').waitFor()
  },
  {
    signedInAs: 'empty',
    async prepare(control) {
      const plan = carePlan(control)
      await plan.addMedication({ name: 'Letrozole', schedule: { times: ['08:00', '20:00'] } })
      await plan.addAppointment({
        startDate: '2026-06-17T07:30:00Z',
        location: 'Riverside',
        contact: 'Dr Anand',
      })
    },
  },
)

journey(
  'a log from Home lands on today, wherever Track was left, and is gone from the strip next morning',
  async (trip) => {
    const { page, control, clock } = trip
    const log = await new DailyLog(page).open()
    await log.chooseDay('2026-06-16')
    await log.shows('FEELING', '20% in control')

    const home = await new Home(page).open()
    await home.card('Track your well-being (0/4)').waitFor()
    await home.card('Log your mood').click()
    await page.getByRole('button', { name: 'Log how you feel' }).click()
    await page.getByRole('button', { name: 'Save and continue' }).click()
    await home.logCard('FEELING').getByText('% in control').waitFor({ state: 'attached' })
    assert.deepEqual(
      (await readLogs(control)).map(({ date }) => date.slice(0, 10)),
      ['2026-06-17', '2026-06-16'],
    )
    await home.open()
    await home.card('Track your well-being (1/4)').waitFor()

    const settled = watchSettling(page)
    await control.fail({ path: 'current/logs', status: 500 })
    await clock.advanceTo('2026-06-18T07:00+01:00')
    await leaveAndReturn(page)
    await home.card('Log your mood').waitFor()

    // What could not be fetched does not pass for nothing.
    await home.card('Retry').waitFor()
    assert.equal(await home.card(/Track your well-being \(/).count(), 0)
    // The night has ended the session: once it is renewed, the logs are asked for again.
    await untilAtRest(trip, settled)
    await control.heal()
    await seedLogs(control, ['FEELING', '2026-06-18T06:00', { value: '0.50' }])
    await home.card('Retry').click()
    await home.card('Track your well-being (1/4)').waitFor()
    await home.card('Retry').waitFor({ state: 'detached' })
  },
  {
    signedInAs: 'empty',
    prepare: (control) => seedLogs(control, ['FEELING', '2026-06-16T09:00', { value: '0.20' }]),
  },
)

journey(
  'a day strip that comes to rest behind the screen which Home has opened does not change its day',
  async ({ page }) => {
    await new DailyLog(page).open()
    // In one go, since the strip tells its day a fraction of a second after the swipe.
    await page.getByTestId('track-date-2026-06-16').evaluate(async (day: HTMLElement) => {
      let strip = day
      while (strip.scrollWidth < strip.clientWidth + innerWidth) strip = strip.parentElement!
      strip.scrollLeft += day.offsetWidth
      await new Promise((moved) => strip.addEventListener('scroll', moved))
      for (const id of ['HomeTab', 'dailyLogListItem_FEELING'])
        document.querySelector<HTMLElement>(`[data-testid="${id}"]`)!.click()
      await new Promise((rested) => setTimeout(rested, 1000))
    })
    await page.getByText('Your feeling logs today').waitFor()
  },
  { signedInAs: 'empty' },
)

journey(
  'a newcomer completes the profile and opts in to the e-mails from their cards, which then go',
  async (trip) => {
    const { page, control } = trip
    const home = new Home(page)
    const settings = new SettingsPage(page)
    await home.card('Add more details').click()
    await settings.passCheck()
    await settings.button('Scroll down').click()
    await settings.choose(/^Ethnicity/, 'White Irish')
    await settings.button('Save').click()
    await settings.isAtList()

    await home.open()
    await home.card('Get your weekly stats').click()
    await page.getByRole('switch', { name: /weekly/i, checked: true }).waitFor()
    await settings.back()
    await home.card('Learn about the app').waitFor()
    assert.equal(await home.card(/Add more details|Get your weekly stats/).count(), 0)
    assert.equal((await control.account(email)).record.weeklyEmailConsent, true)

    const told = await waitForTold(
      trip,
      (heard) => eventsOf(heard, 'allowedWeeklyEmails').length > 0,
    )
    assert.equal(eventsOf(told, 'pressedCompleteProfileCard').length, 1)
  },
  {
    signedInAs: 'empty',
    withAnalytics: true,
    prepare: (control) =>
      control.changeAccount(email, {
        record: {
          email,
          dateCreated: '2026-06-16T09:00:00Z',
          weeklyEmailConsent: false,
          cancerTypes: [
            { cancerType: 'LUNG', diagnosisDate: '2025-11-03', cancerStage: 'STAGE_2' },
          ],
        },
      }),
  },
)
