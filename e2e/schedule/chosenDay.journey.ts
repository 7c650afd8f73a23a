import { strict as assert } from 'node:assert'

import { Wizard } from '@e2e/medicationSetup/pages/Wizard'
import { Phone } from '@e2e/notifications/pages/Phone'
import type { Control } from '@e2e/support/Control'
import { journey } from '@e2e/support/journey'
import { carePlan } from './carePlan'
import { DailySchedule } from './pages/DailySchedule'
import { ManageSchedule } from './pages/ManageSchedule'

const YESTERDAY = '2026-06-16'
const TODAY = '2026-06-17'

const takeOndansetron = (control: Control) =>
  carePlan(control).takeAsNeeded('Ondansetron', '2026-06-10T08:00:00+01:00')

journey(
  "last evening's reminder is pressed in the morning, and the painkiller taken after it is of today",
  async ({ page, control, clock }) => {
    const phone = new Phone(page)
    const schedule = await DailySchedule.open(page)
    await schedule.day('2026-06-14').click()
    await phone.holds((reminders) => reminders.length > 0, true)
    await clock.advanceTo(`${TODAY}T07:30+01:00`)
    await phone.pressBanner('Time to take Letrozole')
    await schedule.shows('Scheduled for 21:00 on 16 Jun')
    await schedule.press('Mark as taken')
    await schedule.shows('Recorded on Tue, 16 of June')
    await schedule.restsOn('Today17Jun')
    await schedule.dose('Letrozole', 'logged').waitFor()

    await schedule.press('Add to your schedule')
    await schedule.press('Ondansetron, 10 mg')
    await schedule.press('Take medication')
    await schedule.shows(/^\(taken at 07:/)
    const statusesOn = async (day: string) =>
      (await carePlan(control).doses(day)).map(({ medication, status }) => [
        medication.name,
        status,
      ])
    assert.deepEqual(await statusesOn(YESTERDAY), [['Letrozole', 'LOGGED']])
    assert.deepEqual(await statusesOn(TODAY), [
      ['Ondansetron', 'LOGGED'],
      ['Letrozole', 'SCHEDULED'],
    ])
  },
  {
    signedInAs: 'empty',
    startsAt: `${YESTERDAY}T20:50+01:00`,
    settings: { HIDE_BANNERS: undefined },
    async prepare(control) {
      await carePlan(control).addMedication({
        name: 'Letrozole',
        startDate: YESTERDAY,
        schedule: { times: ['21:00'] },
      })
      await takeOndansetron(control)
    },
  },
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
