import { strict as assert } from 'node:assert'

import { Wizard } from '@e2e/medicationSetup/pages/Wizard'
import { Phone } from '@e2e/notifications/pages/Phone'
import type { Control } from '@e2e/support/Control'
import { boxOf } from '@e2e/support/heldTime'
import { isInSight } from '@e2e/support/inSight'
import { journey, readMessage } from '@e2e/support/journey'
import type { Journey, JourneyOptions } from '@e2e/support/journey'
import { carePlan } from './carePlan'
import { DailySchedule } from './pages/DailySchedule'
import { ManageSchedule } from './pages/ManageSchedule'

const YESTERDAY = '2026-06-16'
const TODAY = '2026-06-17'

const lastEvening: JourneyOptions = {
  signedInAs: 'empty',
  startsAt: `${YESTERDAY}T20:50+01:00`,
  settings: { HIDE_BANNERS: undefined },
  async prepare(control) {
    const plan = carePlan(control)
    const schedule = { times: ['21:00'] }
    await plan.addMedication({ name: 'Letrozole', startDate: YESTERDAY, schedule })
    await plan.takeAsNeeded('Ondansetron', '2026-06-10T08:00:00+01:00')
  },
}

/** In the morning; another day was looked at in the evening. */
async function pressLastReminder({ page, clock }: Journey) {
  const phone = new Phone(page)
  const schedule = await DailySchedule.open(page)
  await schedule.day('2026-06-14').click()
  await phone.holds((reminders) => reminders.length > 0, true)
  await ManageSchedule.open(page)
  await clock.advanceTo(`${TODAY}T07:30+01:00`)
  await phone.pressBanner('Time to take Letrozole')
  await schedule.shows('Scheduled for 21:00 on 16 Jun')
  return schedule
}

async function takesPainkillerToday(schedule: DailySchedule, control: Control) {
  await schedule.press('Add to your schedule')
  await schedule.press('Ondansetron, 10 mg')
  await schedule.press('Take medication')
  await schedule.shows(/^\(taken at 07:/)
  const statusesOn = async (day: string) =>
    (await carePlan(control).doses(day)).map(({ medication, status }) => [medication.name, status])
  assert.deepEqual(await statusesOn(YESTERDAY), [['Letrozole', 'LOGGED']])
  assert.deepEqual(await statusesOn(TODAY), [
    ['Ondansetron', 'LOGGED'],
    ['Letrozole', 'SCHEDULED'],
  ])
}

journey(
  "last evening's dose is logged from its reminder above today's list, and a painkiller after it is of today",
  async (walk) => {
    const schedule = await pressLastReminder(walk)
    await schedule.press('Mark as taken')
    await schedule.shows('Recorded on Tue, 16 of June')
    await schedule.restsOn('Today17Jun')
    await takesPainkillerToday(schedule, walk.control)
  },
  lastEvening,
)

journey(
  "on a slow line, tonight's dose can't be pressed before last evening's is confirmed",
  async (walk) => {
    const { page, control } = walk
    const schedule = await pressLastReminder(walk)
    await control.fail({ method: 'POST', path: '/log', delay: 3000 })
    await schedule.press('Mark as taken')
    await page.getByLabel('Loading').filter({ visible: true }).waitFor()
    assert.ok(!(await isInSight(schedule.dose('Letrozole', 'logged'))))
    await schedule.shows('Recorded on Tue, 16 of June')
    assert.ok(await isInSight(schedule.dose('Letrozole', 'logged')))
  },
  lastEvening,
)

journey(
  "last evening's dose whose log fails is shown on its day, and a painkiller after it is of today",
  async (walk) => {
    const schedule = await pressLastReminder(walk)
    await walk.control.fail({ method: 'POST', path: '/log', status: 500, times: 1 })
    await schedule.press('Mark as taken')
    await schedule.shows(/Please look at your schedule/)
    await schedule.restsOn('Tue16Jun')
    await readMessage(walk.page)
    await schedule.dose('Letrozole', 'missed').click()
    await schedule.press('Mark as taken')
    await schedule.dose('Letrozole', 'taken').waitFor()
    await takesPainkillerToday(schedule, walk.control)
  },
  lastEvening,
)

journey(
  "a late failure of last evening's log leaves Track, to which a link has led meanwhile, on today",
  async (walk) => {
    const { page, control } = walk
    const schedule = await pressLastReminder(walk)
    await control.fail({ method: 'POST', path: '/log', status: 500, times: 1, delay: 4000 })
    await schedule.press('Mark as taken')
    await new Phone(page).openLink('ostiva://log')
    await schedule.shows(/Please look at your schedule/)
    await readMessage(page)
    const { x, width } = await boxOf(page.getByTestId(`track-date-${TODAY}`))
    assert.equal(x + width / 2, 375 / 2)
  },
  lastEvening,
)

journey(
  'a painkiller that is logged for yesterday is asked for with its day',
  async ({ page }) => {
    const schedule = await DailySchedule.open(page)
    await schedule.press('Add to your schedule')
    await schedule.shows('Taken one of these? Tap it to log it now.')
    await schedule.press('Close')
    await schedule.day(YESTERDAY).click()
    await schedule.press('Add to your schedule')
    await schedule.shows('Taken one of these on 16\u00a0Jun? Tap it.')
  },
  { signedInAs: 'demo' },
)

for (const [distance, date, heading] of [
  ['a week', '2026-06-24', 'Upcoming schedule for Wed, 24 of June'],
  ['half a year', '2026-12-16', 'Upcoming schedule for Wed, 16 of December'],
])
  journey(
    `a medicine that is added after an appointment was moved by ${distance} begins today`,
    async ({ page, control }) => {
      const schedule = await DailySchedule.open(page)
      const manage = new ManageSchedule(page)
      await schedule.card('Scan').click()
      await page.getByText('Edit appointment').click()
      await manage.pick('AppointmentDate', date)
      await manage.press(/^Save$/)
      await schedule.shows(heading)
      await schedule.card('Scan').waitFor()

      const wizard = new Wizard(page)
      await wizard.begin('Letrozole', '2.5')
      await wizard.takeRegularly('Daily / multiple times a day')
      await wizard.remindAt('20:30')
      await wizard.finish()
      const [{ startDate }] = await carePlan(control).medications()
      assert.equal(startDate.slice(0, 10), TODAY)
    },
    {
      signedInAs: 'empty',
      prepare: (control) => carePlan(control).addAppointment({ startDate: `${TODAY}T13:00:00Z` }),
    },
  )
