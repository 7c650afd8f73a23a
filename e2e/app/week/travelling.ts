import { Phone } from '@e2e/notifications/pages/Phone'
import { DailySchedule } from '@e2e/schedule/pages/DailySchedule'
import { leaveApp, returnToApp } from '@e2e/support/journey'
import type { Journey } from '@e2e/support/journey'
import { story } from './story'

export const HOME = 'Europe/London'

/** Puts the phone at home, and gives the way to take it to another zone. */
export async function carryPhone({ page, context }: Journey) {
  const browser = await context.newCDPSession(page)
  const travelTo = (timezoneId: string) =>
    browser.send('Emulation.setTimezoneOverride', { timezoneId })
  await travelTo(HOME)
  return travelTo
}

export async function comeBackAt({ page, clock }: Journey, moment: string) {
  await leaveApp(page)
  await clock.advanceTo(moment)
  await returnToApp(page)
}

export async function adjustSchedule({ page }: Journey) {
  await page.getByText("We've noticed you're in a new timezone [Asia/Tokyo]").waitFor()
  await new DailySchedule(page).press('Adjust schedule')
  await page.getByText('your medication schedule is adjusted accordingly').waitFor()
  await page.getByTestId('timezoneChangeConfirmationModal_ModalCloseButton').click()

  // Noon in Tokyo, on the clock of London.
  await new Phone(page).remindsOf(story.medicine, ['06-22 04:00', '06-23 04:00', '06-24 04:00'])
}
