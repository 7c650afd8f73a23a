import { Wizard } from '@e2e/medicationSetup/pages/Wizard'
import { Phone } from '@e2e/notifications/pages/Phone'
import { DailySchedule } from '@e2e/schedule/pages/DailySchedule'
import { ManageSchedule } from '@e2e/schedule/pages/ManageSchedule'
import type { Journey } from '@e2e/support/journey'
import { story } from './story'

/** Twice three days on and two off, at noon: the weekend is free. */
export async function addCyclicMedicine({ page }: Journey) {
  const schedule = await DailySchedule.open(page)
  const wizard = new Wizard(page)
  await wizard.begin(story.medicine, '500')
  await wizard.takeInCycles('Custom cycle days')
  await wizard.type('Days in one cycle', '5')
  await wizard.tick('1', '2', '3')
  await wizard.remindAt('12:00')
  await wizard.type('Number of cycles (optional)', '2')
  await wizard.finish()

  await schedule.card(story.medicine).waitFor()
  const noons = [17, 18, 19, 22, 23, 24].map((day) => `06-${day} 12:00`)
  await new Phone(page).remindsOf(story.medicine, noons)
}

export async function addAppointment({ page }: Journey) {
  const manage = await ManageSchedule.open(page)
  await manage.press('Add appointment')
  await manage.chooseType('Blood test')
  await manage.pick('AppointmentDate', '2026-06-19')
  await manage.pick('AppointmentStartTime', '14:00')
  await manage.press('Add more details')
  await page.getByLabel('With whom?').fill(story.doctor)
  await manage.press('Add and continue')

  await manage.button(story.doctor).waitFor()
  await manage.showDaily()
  await new Phone(page).remindsOf('appointment at 14:00', ['06-19 11:50'])
}

export async function attendAppointment({ page }: Journey) {
  const schedule = await DailySchedule.open(page)
  await schedule.card('Blood test').click()
  await schedule.press('Mark as attended')
  await page.getByTestId(/^details-appointment.*taken/).waitFor()
}
