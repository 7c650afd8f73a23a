import assert from 'node:assert/strict'

import { Phone } from '@e2e/notifications/pages/Phone'
import type { Control } from '@e2e/support/Control'
import { eventually } from '@e2e/support/eventually'
import { boxOf, holdTime } from '@e2e/support/heldTime'
import { journey, leaveAndReturn } from '@e2e/support/journey'
import { carePlan } from './carePlan'
import { DailySchedule } from './pages/DailySchedule'

const TODAY = '2026-06-17'

const taking = (time: string, ...names: string[]) => ({
  signedInAs: 'empty' as const,
  prepare: async (control: Control) => {
    for (const name of names)
      await carePlan(control).addMedication({ name, schedule: { times: [time] } })
  },
})

async function logOnOtherPhone(control: Control, name: string) {
  const plan = carePlan(control)
  const doses = await plan.doses(TODAY)
  await plan.logDose(doses.find(({ medication }) => medication.name === name)!)
}

const slowDown = (control: Control) => control.fail({ path: '/current/schedule', delay: 4000 })

journey(
  'on a slow line the list and an open modal say that they are being updated, and nothing moves',
  async ({ page, control }) => {
    const schedule = await DailySchedule.open(page)
    const modal = page.getByRole('dialog')
    await schedule.dose('Letrozole', 'missed').click()
    await schedule.button('Mark as taken').waitFor()
    const places = () =>
      Promise.all([boxOf(schedule.button('Mark as taken')), boxOf(schedule.card('Letrozole'))])
    const before = await places()

    await logOnOtherPhone(control, 'Letrozole')
    await slowDown(control)
    await leaveAndReturn(page)
    await modal.getByRole('status').getByText('Updating…').waitFor()
    await schedule.updateSign().waitFor()
    assert.deepEqual(await places(), before)

    await modal.waitFor({ state: 'hidden' })
    await schedule.dose('Letrozole', 'taken').waitFor()
    await schedule.updateSign().waitFor({ state: 'hidden' })
  },
  taking('08:00', 'Letrozole', 'Omeprazole'),
)

journey(
  'a dose that another phone has moved meanwhile says so as it is logged',
  async ({ page, control }) => {
    const schedule = await DailySchedule.open(page)
    await schedule.dose('Letrozole', 'missed').click()
    await schedule.button('Mark as taken').waitFor()
    const plan = carePlan(control)
    const [medication] = await plan.medications()
    await plan.replaceMedication(medication, { name: 'Letrozole', schedule: { times: ['09:00'] } })
    await schedule.press('Mark as taken')
    await schedule.shows('This was moved or removed meanwhile. Please look at your schedule.')
  },
  taking('08:00', 'Letrozole'),
)

journey(
  'a dose whose log got no answer is looked for, and the list says so meanwhile',
  async ({ page, control }) => {
    const schedule = await DailySchedule.open(page)
    await schedule.dose('Letrozole', 'missed').click()
    await control.fail(
      { method: 'POST', path: '/log', status: 500, isCarriedOut: true },
      { path: '/current/schedule', delay: 3000 },
    )
    await schedule.press('Mark as taken')
    await schedule.shows(/Please look at your schedule/)
    await schedule.updateSign().waitFor()
    await schedule.dose('Letrozole', 'taken').waitFor()
  },
  taking('08:00', 'Letrozole'),
)

journey(
  'a reminder that is pressed on a slow line opens its dose soon, which says that it is being updated',
  async ({ page, control, clock }) => {
    await page.getByTestId('HomeTab').waitFor()
    await new Phone(page).holds(({ length }) => length > 0, true)
    await clock.advanceTo(`${TODAY}T11:00+01:00`)
    await logOnOtherPhone(control, 'Letrozole')
    await slowDown(control)
    await new Phone(page).pressBanner('Time to take Letrozole')

    const modal = page.getByRole('dialog')
    await modal.getByText('Updating…').waitFor()
    await modal.getByRole('button', { name: 'Mark as taken' }).waitFor()
    await modal.waitFor({ state: 'hidden' })
    await new DailySchedule(page).dose('Letrozole', 'taken').waitFor()
  },
  { ...taking('11:00', 'Letrozole'), settings: { HIDE_BANNERS: undefined } },
)

journey(
  'the modal of a pressed reminder keeps the doses that are open; no press counts as one leaves it',
  async ({ page, control, clock }) => {
    await page.getByTestId('HomeTab').waitFor()
    const isOfOmeprazole = ({ body }: { body: string }) => body.includes('Omeprazole')
    await new Phone(page).holds((reminders) => reminders.some(isOfOmeprazole), true)
    await clock.advanceTo(`${TODAY}T11:00+01:00`)
    await logOnOtherPhone(control, 'Letrozole')
    await slowDown(control)
    await new Phone(page).pressBanner('Time to take Omeprazole')

    const modal = page.getByRole('dialog')
    const tick = (name: string) => modal.getByRole('checkbox', { name })
    const markAsTaken = async () => {
      const { x, y } = await boxOf(modal.getByRole('button', { name: 'Mark as taken' }))
      await page.mouse.click(x + 20, y + 20)
    }
    await tick('Letrozole').waitFor()
    await tick('Letrozole').waitFor({ state: 'hidden' })

    await logOnOtherPhone(control, 'Aspirin')
    await holdTime(page)
    await leaveAndReturn(page)
    await eventually(async () => {
      await page.clock.runFor(2)
      assert(await tick('Aspirin').isHidden())
    })
    await markAsTaken()
    await page.clock.runFor(1000)
    assert(await tick('Omeprazole').isVisible())
    await markAsTaken()
    await page.clock.resume()
    await new DailySchedule(page).dose('Omeprazole', 'taken').waitFor()
  },
  {
    ...taking('11:00', 'Aspirin', 'Letrozole', 'Omeprazole'),
    isImpatient: true,
    settings: { HIDE_BANNERS: undefined },
  },
)

journey(
  'once the connection is back, the days on show are fetched again',
  async ({ page, context, control }) => {
    const schedule = await DailySchedule.open(page)
    await schedule.dose('Letrozole', 'missed').waitFor()
    await context.setOffline(true)
    await leaveAndReturn(page)
    await schedule.shows("Sorry, we couldn't load this just now.")
    // The notice scrolls away with the list, the sign stays.
    await schedule.updateSign().getByText('Not up to date').waitFor()
    await logOnOtherPhone(control, 'Letrozole')
    await context.setOffline(false)
    await schedule.dose('Letrozole', 'taken').waitFor()

    await page.getByTestId('HomeTab').click()
    await page.getByText('1 remaining').waitFor()
    await context.setOffline(true)
    await logOnOtherPhone(control, 'Omeprazole')
    await context.setOffline(false)
    await page.getByTestId('scheduledMedicationsCompleted').waitFor()
  },
  taking('08:00', 'Letrozole', 'Omeprazole'),
)
