import type { Page } from 'playwright-core'

import { patients } from '@backend/accounts/patients'
import { CoursesPage } from '@e2e/courses/pages/CoursesPage'
import { seedProgress } from '@e2e/courses/storedProgress'
import type { Control } from '@e2e/support/Control'
import { VitalSigns } from '@e2e/tracking/pages/VitalSigns'

/** A success brings the question, once the app has been opened five times. */
export async function askForRating(page: Page) {
  const vitals = new VitalSigns(page)
  await vitals.dailyLog.open()
  await vitals.open('TEMPERATURE')
  await vitals.button('Log your temperature').or(vitals.temperature()).waitFor()
  if (!(await vitals.temperature().isVisible())) await vitals.press('Log your temperature')
  await vitals.press('Save')
  await page.getByTestId('inAppReview').waitFor()
}

export async function oneStepFromTheEnd(control: Control) {
  for (const { email } of [patients.demo, patients.empty])
    await seedProgress({ 'CALM-COURSE': 11 }, email)(control)
}

/** Only the end of a course leads to the form. */
export async function askForFeedback(page: Page) {
  const courses = new CoursesPage(page)
  await courses.card('Twelve days of calm').click()
  await courses.finish('Taking it with you')
  await courses.button('Leave feedback').click()
}
