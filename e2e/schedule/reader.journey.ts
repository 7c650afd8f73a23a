import type { Locator } from 'playwright-core'

import { journey } from '@e2e/support/journey'
import { carePlan } from './carePlan'
import { DailySchedule } from './pages/DailySchedule'

journey(
  'who goes by keys or by ear is back on the card once its log has ended, and stays on what was chosen meanwhile',
  async ({ page, control }) => {
    const schedule = await DailySchedule.open(page)
    const isOn = (control: Locator) => control.and(page.locator(':focus')).waitFor()
    const open = async (card: Locator) => {
      await card.focus()
      await page.keyboard.press('Enter')
    }

    await open(schedule.dose('Letrozole', 'missed'))
    await schedule.press('Mark as taken')
    await isOn(schedule.dose('Letrozole', 'taken'))

    await open(schedule.dose('Aspirin', 'missed'))
    await schedule.press('Mark as skipped')
    await page.getByRole('radio', { name: 'Side effects' }).click()
    await schedule.press('Confirm')
    await schedule.press('Return to schedule')
    await isOn(schedule.dose('Aspirin', 'skipped'))

    await open(schedule.button('Log all, 08:00'))
    await page.getByRole('checkbox', { name: 'Omeprazole' }).click()
    await schedule.press('Mark as taken')
    await isOn(schedule.dose('Tamoxifen', 'taken'))

    await open(schedule.dose('Letrozole', 'taken'))
    await schedule.press('Un-take')
    await isOn(schedule.dose('Letrozole', 'missed'))

    await open(schedule.card('Scan'))
    await schedule.press('Mark as attended')
    await isOn(page.getByTestId(/details-appointment-.*SCAN-status_taken/))

    await control.fail({ method: 'POST', path: '/log', delay: 1000 })
    await open(schedule.dose('Letrozole', 'missed'))
    await schedule.press('Mark as taken')
    await schedule.dose('Letrozole', 'logging').waitFor()
    await schedule.dose('Aspirin', 'skipped').focus()
    await schedule.dose('Letrozole', 'taken').waitFor()
    await isOn(schedule.dose('Aspirin', 'skipped'))
  },
  {
    signedInAs: 'empty',
    prepare: async (control) => {
      const plan = carePlan(control)
      for (const name of ['Aspirin', 'Letrozole', 'Omeprazole', 'Tamoxifen', 'Zoledronate'])
        await plan.addMedication({ name })
      await plan.addAppointment({ startDate: '2026-06-17T08:00:00Z' })
    },
  },
)
