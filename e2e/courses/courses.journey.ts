import { strict as assert } from 'node:assert'

import { patients } from '@backend/accounts/patients'
import { journey, readMessage } from '@e2e/support/journey'
import { CoursesPage } from './pages/CoursesPage'
import { readProgress, seedProgress } from './storedProgress'

journey(
  'a step is praised only once it is saved, and the next one waits for tomorrow',
  async ({ page, control, clock }) => {
    const courses = new CoursesPage(page)
    await courses.card('Sleep better').click()
    await courses.finish('Towards quieter nights', 'Start the course')
    await courses.heading('A steady morning').waitFor()

    await control.fail({ path: '/flags', status: 400, body: { msg: 'Not saved' }, times: 1 })
    await courses.finish('A steady morning')
    await page.getByText('Not saved').waitFor()
    await courses.heading('A steady morning').waitFor()
    assert.equal(await courses.heading('Great job').count(), 0)
    assert.equal(await readProgress(control, 'SLEEP-COURSE'), 0)

    await courses.finish('A steady morning')
    await courses.heading('Great job, Tom!').waitFor()
    await courses.button('OK').click()
    await courses.card('Sleep better').getByText('1 out of 5 days complete').click()
    await courses.heading('A steady morning').waitFor()
    assert.equal(await courses.link('Next step').count(), 0)

    await clock.advanceTo('2026-06-18T00:01+01:00')
    await courses.link('Next step').click()
    await courses.heading('Winding down').waitFor()
    assert.equal(await readProgress(control, 'SLEEP-COURSE'), 1)
  },
  { signedInAs: 'empty', startsAt: '2026-06-17T23:50+01:00' },
)

journey(
  'a third course is refused until one of the two is stopped',
  async ({ page, control }) => {
    const courses = new CoursesPage(page)
    await courses.openAll()
    await courses.card('Moving gently').click()
    await courses.heading('you can only take 2 courses at a time').waitFor()
    await courses.button('Gotcha').click()

    await courses.askToStop('Sleep better')
    await courses.button('Stop taking this course').click()
    await courses.card('Sleep better').getByText('A 5 days support course').waitFor()
    assert.equal(await readProgress(control, 'ENERGY-COURSE'), 1)

    await courses.card('Moving gently').click()
    await courses.heading('At your own pace').waitFor()
  },
  { signedInAs: 'empty', prepare: seedProgress({ 'SLEEP-COURSE': 2, 'ENERGY-COURSE': 1 }) },
)

journey(
  'a course of twelve steps is finished, and then lists them in order',
  async ({ page }) => {
    const courses = new CoursesPage(page)
    await courses.card('Twelve days of calm').click()
    await courses.finish('Taking it with you')
    await courses.heading('Congratulations, Tom!').waitFor()
    await courses.button('Close').click()

    await courses.card('Twelve days of calm').getByText('Course completed (12 days)').click()
    await courses.stepRows().nth(2).getByText('One slow breath').waitFor()
    await courses.stepRows().nth(10).getByText('Reaching out').click()
    await courses.finish('Reaching out')
    await courses.finish('One good thing')
    await courses.finish('Taking it with you')
    await courses.stepRows().nth(12).waitFor()
    await courses.heading('Twelve days of calm').waitFor()
  },
  { signedInAs: 'empty', prepare: seedProgress({ 'CALM-COURSE': 11 }) },
)

journey(
  'feedback on a finished course arrives once, however often it is sent on a slow line',
  async ({ page, control }) => {
    const courses = new CoursesPage(page)
    await courses.card('Twelve days of calm').click()
    await courses.finish('Taking it with you')
    await courses.button('Leave feedback').click()
    await page.getByTestId('feedback').fill('It helped')
    await control.fail({ path: 'user/feedback', delay: 2000 })
    await courses.button('Submit').click()
    await readMessage(page)
    assert.equal(await courses.button('Submit').isEnabled(), false)
    await courses.heading('Tom').waitFor()
    assert.deepEqual(await control.send('GET', `feedback/${patients.empty.email}`), ['It helped'])
  },
  { signedInAs: 'empty', prepare: seedProgress({ 'CALM-COURSE': 11 }) },
)

journey(
  'who would rather leave no feedback comes back to the course',
  async ({ page }) => {
    const courses = new CoursesPage(page)
    await courses.card('Twelve days of calm').click()
    await courses.finish('Taking it with you')
    await courses.button('Leave feedback').click()
    await courses.heading('Leave your feedback').waitFor()
    await courses.button('Back').click()
    await courses.heading('Taking it with you').waitFor()
  },
  { signedInAs: 'empty', prepare: seedProgress({ 'CALM-COURSE': 11 }) },
)
