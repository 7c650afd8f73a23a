import assert from 'node:assert/strict'

import { Phone } from '@e2e/notifications/pages/Phone'
import { eventually } from '@e2e/support/eventually'
import { boxOf, holdTime } from '@e2e/support/heldTime'
import { journey, leaveAndReturn, stayAway } from '@e2e/support/journey'
import { carePlan } from './carePlan'
import { ALERT, DailySchedule } from './pages/DailySchedule'

journey(
  'days change quickly while answers come late: the right list, missed days marked, a way back',
  async ({ page, control }) => {
    const schedule = await DailySchedule.open(page)
    await schedule.dose('Letrozole', 'missed').waitFor()
    const isMarked = async (day: string) =>
      (await schedule
        .day(day)
        .getByText('Jun')
        .evaluate((text) => getComputedStyle(text).color)) === ALERT
    const marks = await Promise.all(
      ['15', '16', '17', '18'].map((day) => isMarked(`2026-06-${day}`)),
    )
    assert.deepEqual(marks, [true, false, false, false])

    await control.fail({ path: '/current/schedule', delay: 2000, times: 1 })
    const lateAnswer = page.waitForResponse(/current\/schedule\?startDate=2026-06-17/)
    await schedule.day('2026-06-19').click()
    await schedule.restsOn('Fri19Jun')
    await schedule.shows('Upcoming schedule for Fri, 19 of June')
    await schedule.swipe(9.3)
    await schedule.restsOn('Wed10Jun')
    await schedule.card('Scan').waitFor()
    await (await lateAnswer).finished()
    await schedule.shows('Recorded on Wed, 10 of June')
    await schedule.card('Scan').click()
    await schedule.press('Close')

    await page.getByTestId('goToTodayRight').click()
    await schedule.restsOn('Today')
    await page.getByTestId('schedule-time-now').waitFor()
    await page.getByTestId('goToTodayRight').waitFor({ state: 'hidden' })
  },
  {
    signedInAs: 'empty',
    prepare: async (control) => {
      const plan = carePlan(control)
      await plan.addMedication({ name: 'Letrozole' })
      await plan.logDose((await plan.doses('2026-06-16'))[0])
      await plan.addAppointment({ startDate: '2026-06-10T13:00:00Z' })
    },
  },
)

journey(
  'the strip of days is on today from the first, so that a quick press meets its day',
  async ({ page }) => {
    const places = await page.evaluateHandle(() => {
      const seen = new Set<number>()
      document.addEventListener(
        'scroll',
        ({ target }) => {
          const strip = (target as Element).closest?.('[data-testid="mycareDaysList"]')
          if (strip) seen.add(strip.scrollLeft)
        },
        true,
      )
      return seen
    })
    await DailySchedule.open(page)
    assert.equal(await places.evaluate(({ size }) => size), 1)
  },
  { signedInAs: 'empty' },
)

journey(
  'where the day can be shown, nobody hears of medicines that could not be fetched besides',
  async ({ page, control }) => {
    await page.getByTestId('HomeTab').waitFor()
    await control.fail({ path: '/current/medications', status: 500 })
    const staysQuiet = async (fetches: number) => {
      await eventually(async () => {
        const requests = await control.requests()
        assert(requests.filter((one) => one.endsWith('/current/medications')).length >= fetches)
      })
      await page.waitForTimeout(500)
      assert.equal(await page.getByText(/something went wrong/).count(), 0)
    }
    await control.forgetRequests()
    const schedule = await DailySchedule.open(page)
    await staysQuiet(1)
    await schedule.press('Add to your schedule')
    await staysQuiet(2)
    await page.getByTestId('CancelAddScheduleItem').click()
    await schedule.dose('Letrozole', 'missed').click()
    await page.getByText('Edit medication and see notes').click()
    await staysQuiet(3)
    await leaveAndReturn(page)
    await staysQuiet(4)
  },
  {
    signedInAs: 'empty',
    prepare: (control) => carePlan(control).addMedication({ name: 'Letrozole' }),
  },
)

for (const [screen, tab, strip] of [
  ['Schedule', 'ScheduleTab', 'mycare'],
  ['Track', 'TrackTab', 'track'],
])
  journey(
    `a double press on a day of ${screen} opens that day, and calmer ones go on from day to day`,
    async ({ page }) => {
      await page.getByTestId(tab).click()
      const day = (date: string) => page.getByTestId(`${strip}-date-2026-06-${date}`)
      const { x, y, width, height } = await boxOf(day('16'))
      const pressAfter = async (pause: number) => {
        await page.clock.runFor(pause)
        // The browser moves the strip in its own time.
        await boxOf(day('16'))
        await page.mouse.click(x + width / 2, y + height / 2)
      }
      const rests = async (date: string) =>
        assert.equal((await boxOf(day(date))).x + width / 2, 375 / 2)

      await holdTime(page)
      for (const pause of [0, 400]) await pressAfter(pause)
      await page.clock.runFor(1000)
      await rests('16')
      for (const pause of [0, 600, 700, 800, 600, 600]) await pressAfter(pause)
      await page.clock.runFor(1000)
      await rests('10')
      await page.clock.resume()
    },
    { signedInAs: 'empty', isImpatient: true },
  )

journey(
  'where motion is reduced, a swipe leads to its day as well',
  async ({ page }) => {
    await page.emulateMedia({ reducedMotion: 'reduce' })
    await page.reload()
    const schedule = await DailySchedule.open(page)
    await holdTime(page)
    for (let moves = 0; moves < 10; moves += 1) {
      await schedule.swipe(0.32)
      await page.clock.runFor(50)
    }
    await page.clock.resume()
    await schedule.restsOn('Sun14Jun')
    await schedule.shows('Recorded on Sun, 14 of June')
  },
  { signedInAs: 'empty' },
)

journey(
  'the morning after, the app opens on the new day, also when that day was being looked at',
  async ({ page, clock }) => {
    const schedule = await DailySchedule.open(page)
    await schedule.day('2026-06-18').click()
    await schedule.restsOn('Thu18Jun')
    await schedule.shows('Upcoming schedule for Thu, 18 of June')

    await clock.advanceTo('2026-06-18T00:05+01:00')
    await leaveAndReturn(page)
    await schedule.restsOn('Today18Jun')
    await schedule.shows("It's 00:05 now")
  },
  { signedInAs: 'empty', startsAt: '2026-06-17T23:55+01:00' },
)

journey(
  'whoever was away for more than a quarter of an hour finds today, and an open modal as it was',
  async ({ page, clock, control }) => {
    const schedule = await DailySchedule.open(page)
    await schedule.day('2026-06-16').click()
    await schedule.restsOn('Tue16Jun')
    await stayAway(page, clock, 14)
    await schedule.dose('Letrozole', 'missed').click()
    await schedule.shows('Mark as taken')
    await stayAway(page, clock, 16)
    await schedule.shows('Scheduled for 08:00 on 16 Jun')
    await schedule.press('Mark as taken')
    await schedule.dose('Letrozole', 'taken').waitFor()
    await schedule.restsOn('Tue16Jun')
    await stayAway(page, clock, 16)
    await schedule.restsOn('Today17Jun')
    const doses = await carePlan(control).doses('2026-06-16', '2026-06-17')
    assert.deepEqual(
      doses.map(({ status }) => status),
      ['LOGGED', 'SCHEDULED'],
    )
  },
  {
    signedInAs: 'empty',
    prepare: (control) => carePlan(control).addMedication({ name: 'Letrozole' }),
  },
)

journey(
  'a pressed reminder leads to its day, also when another was being looked at',
  async ({ page, clock }) => {
    const schedule = await DailySchedule.open(page)
    await schedule.swipe(9.3)
    await schedule.shows('Recorded on Mon, 8 of June')
    await page.getByTestId('HomeTab').click()
    await clock.advanceTo('2026-06-17T11:00+01:00')
    await new Phone(page).pressBanner('Time to take Letrozole')
    await schedule.press('Mark as taken')
    await schedule.restsOn('Today17Jun')
    await schedule.dose('Letrozole', 'taken').waitFor()
  },
  {
    signedInAs: 'empty',
    settings: { HIDE_BANNERS: undefined },
    prepare: (control) =>
      carePlan(control).addMedication({ name: 'Letrozole', schedule: { times: ['11:00'] } }),
  },
)

journey(
  'a day with a missed dose says so in its name, until the dose is logged',
  async ({ page }) => {
    const schedule = await DailySchedule.open(page)
    await page.getByRole('button', { name: 'Tue 16 Jun Missed doses', exact: true }).click()
    await schedule.shows('Recorded on Tue, 16 of June')
    await schedule.dose('Letrozole', 'missed').click()
    await schedule.press('Mark as taken')
    await page.getByRole('button', { name: 'Tue 16 Jun', exact: true }).waitFor()
  },
  {
    signedInAs: 'empty',
    prepare: (control) => carePlan(control).addMedication({ name: 'Letrozole' }),
  },
)

journey(
  'with keys alone, arrows lead along the strip, Enter chooses a day, and Tab goes on to its doses',
  async ({ page }) => {
    const schedule = await DailySchedule.open(page)
    const press = async (...keys: string[]) => {
      for (const key of keys) await page.keyboard.press(key)
    }
    const isOn = (testId: string) =>
      page.waitForFunction(
        (id) => document.activeElement?.getAttribute('data-testid') === id,
        testId,
      )
    await schedule.dose('Letrozole', 'missed').waitFor()
    await page.getByTestId('manage-daily').focus()
    await press('Tab')
    await isOn('mycare-date-2026-06-17')
    await press('Tab')
    await isOn('details-medication-Letrozole-status_missed')

    await press('Shift+Tab', 'ArrowRight', 'ArrowRight', 'ArrowRight')
    await schedule.restsOn('Sat20Jun')
    await page.getByTestId('schedule-time-now').waitFor()
    await press('Enter')
    await schedule.shows('Upcoming schedule for Sat, 20 of June')

    await press('ArrowLeft')
    await schedule.restsOn('Fri19Jun')
    await press('Shift+Tab')
    await schedule.restsOn('Sat20Jun')
    await schedule.shows('Upcoming schedule for Sat, 20 of June')
  },
  {
    signedInAs: 'empty',
    prepare: (control) => carePlan(control).addMedication({ name: 'Letrozole' }),
  },
)

journey(
  'the two tabs stand side by side as soon as they are drawn',
  async ({ page }) => {
    await page.getByTestId('ScheduleTab').waitFor()
    await page.evaluate(() => {
      new MutationObserver(() => {
        const tab = document.querySelector('[data-testid="manage-daily"]')
        if (tab) document.body.dataset.firstPlace ??= String(tab.getBoundingClientRect().left)
      }).observe(document.body, { childList: true, subtree: true })
    })
    await page.getByTestId('ScheduleTab').click()
    await page.getByTestId('manage-daily').waitFor()
    assert.equal(await page.evaluate(() => document.body.dataset.firstPlace), '187.5')
  },
  { signedInAs: 'empty' },
)

journey(
  'in large text, the last dose of a long day is there before anybody scrolls to it',
  async ({ page }) => (await DailySchedule.open(page)).card(/^21:00, /).waitFor(),
  { signedInAs: 'demo', settings: { TEXT_SCALE: '1.5' } },
)
