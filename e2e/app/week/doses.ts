import { strict as assert } from 'node:assert'

import { Phone } from '@e2e/notifications/pages/Phone'
import { DailySchedule } from '@e2e/schedule/pages/DailySchedule'
import { untilAtRest, watchSettling } from '@e2e/screens/support/settling'
import type { Journey } from '@e2e/support/journey'
import { story } from './story'

const { medicine } = story

async function markAsTaken(schedule: DailySchedule) {
  await schedule.press('Mark as taken')
  await schedule.dose(medicine, 'taken').waitFor()
}

export async function takeDoseWhenReminded(week: Journey, due: string) {
  const { page, clock } = week
  // An answer that is on its way would come an hour late.
  await untilAtRest(week, watchSettling(page))
  await clock.advanceTo(due)
  await new Phone(page).pressBanner(`Time to take ${medicine}`)
  await markAsTaken(new DailySchedule(page))
}

export async function takeDose({ page }: Journey) {
  const schedule = await DailySchedule.open(page)
  await schedule.dose(medicine, 'logged').click()
  await markAsTaken(schedule)
}

export async function skipDose({ page }: Journey) {
  const schedule = await DailySchedule.open(page)
  await schedule.dose(medicine, 'logged').click()
  await schedule.press('Mark as skipped')
  await page.getByRole('radio', { name: 'Other' }).click()
  await schedule.press('Confirm')
  await page.getByLabel('Reason for skipping').fill(story.reasonToSkip)
  await schedule.press('Confirm')
  await schedule.press('Continue')
  await schedule.dose(medicine, 'skipped').waitFor()
}

export async function findDayOff({ page }: Journey, { forgottenOn }: { forgottenOn: string }) {
  const schedule = await DailySchedule.open(page)
  await schedule.marksAsMissed(forgottenOn)
  await page.getByTestId('schedule-time-now').waitFor()
  assert.equal(await schedule.card(medicine).count(), 0)
}
