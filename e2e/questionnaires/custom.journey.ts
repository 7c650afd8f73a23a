/*
 * Answers questionnaires defined at the backend and compares what is stored there with what the
 * screens show, through going back, saving for later, lost replies, failures and malformed
 * definitions. Most of the setting up is done by withOpen, which defines and schedules
 * questionnaires for the empty patient; CustomQuestionnaire then works the screens, and answersTo
 * reads the result. A fault, whether from control.fail or loseReplyTo, has to be in place before
 * the press that it should hit.
 */
import assert from 'node:assert/strict'
import type { Locator, Page } from 'playwright-core'

import { patients } from '@backend/accounts/patients'
import { hospitalVisits, weeklyCheckIn } from '@backend/questionnaires/specs'
import { signIn } from '@e2e/accounts/pages/SignInPage'
import { Home } from '@e2e/dashboard/pages/Home'
import { carePlan } from '@e2e/schedule/carePlan'
import type { Control } from '@e2e/support/Control'
import { journey, leaveAndReturn, readMessage } from '@e2e/support/journey'
import { CustomQuestionnaire } from './pages/CustomQuestionnaire'
import { storedAnswers } from './storedAnswers'

/**
 * Serves both as the path for control.fail and as the pattern by which loseReplyTo picks its
 * requests.
 */
const ANSWERS = 'questionnaires/answers'

/**
 * The title doubles as the event's ID, by which answersTo tells answers apart, so titles within
 * one journey must differ. Two specs may share an id: "Second check-in" reuses the weekly one's
 * and still has answers of its own.
 */
const withOpen = (...specs: { id: string; title: string; questions: unknown }[]) => ({
  signedInAs: 'empty' as const,
  async prepare(control: Control) {
    for (const spec of specs) {
      await control.send('POST', `questionnaire-types/${patients.empty.email}`, spec)
      await carePlan(control).addQuestionnaire({
        questionnaireUserEventId: spec.title,
        questionnaireType: spec.title,
        questionnaireTypeId: spec.id,
        projectName: 'Study',
        date: '2026-06-17',
      })
    }
  },
})

/**
 * Keeps the stored order and one pair for each stored entry, so an answer stored twice or left
 * behind makes a comparison fail.
 */
const answersTo = async (control: Control, event: string) =>
  (await storedAnswers(control)).answers
    .filter(({ questionnaireUserEventId }) => questionnaireUserEventId === event)
    .map(({ questionId, answer }) => [questionId, answer])

journey(
  'every type of question is answered, saved for later and finished, and the next questionnaire starts fresh',
  async ({ page, control }) => {
    const form = new CustomQuestionnaire(page)
    const home = new Home(page)
    await home.card('2 questionnaires to complete today for the Study, 2 remaining').click()
    await home.card(/0%\s*Weekly check-in, day 1/).click()
    await form.press('Start')
    await form.asks('Before you start')
    assert.ok(await page.getByTestId('BackButton').isDisabled())

    await form.nextTo('How has your appetite been?')
    // The introductory question counts too, which makes the appetite question the second of six.
    assert.equal(await page.getByTestId('StepProgress').innerText(), '2/6')
    assert.ok(await form.button('Next').isDisabled())
    await form.option('Much less').click()
    await form.nextTo('What would you like help with?')
    for (const name of ['Pain', 'Eating', 'Sleep']) await form.box(name).click()
    await readMessage(page)
    // A second click unticks Eating, so of the three choices "Pain;Sleep" is what gets stored.
    await form.box('Eating').click()
    await form.saveForLater()

    // Three of six questions are done, the introduction, appetite and help, which gives 50%. The
    // form resumes at the fourth.
    await home.card(/50%\s*Weekly check-in/).click()
    await form.asks('How much energy have you had?')
    await form.backTo('What would you like help with?')
    await form.box('Sleep', true).waitFor()
    await form.nextTo('How much energy have you had?')
    // The untouched slider reads "00", yet that is no answer: "Next" stays disabled until the
    // slider is used.
    await page.getByText('00', { exact: true }).waitFor()
    assert.ok(await form.button('Next').isDisabled())
    await form.slideToTop()
    await form.nextTo('When did you last see a nurse?')
    await form.acceptDate()
    await form.nextTo('Is there anything else to tell us?')
    await form.text().fill(' My feet tingle. ')
    await form.press('Next')
    await page.getByText(weeklyCheckIn.completionText).waitFor()
    await form.press('Done')

    // The introduction is stored with null, a choice by its value and not its label ("3" for "Much
    // less"), and free text with its outer spaces.
    assert.deepEqual(await answersTo(control, 'Weekly check-in'), [
      ['about', null],
      ['appetite', '3'],
      ['help', 'Pain;Sleep'],
      ['energy', '10'],
      ['visit', '2026-06-17'],
      ['more', ' My feet tingle. '],
    ])
    await home.card('1 remaining').waitFor()
    await home.card('Second check-in').click()
    await form.press('Start')
    await form.nextTo('How has your appetite been?')
    // Both questionnaires have the same questions, so an answer carried over from the first would
    // show here as a checked option.
    assert.equal(await form.option('Much less', true).count(), 0)
  },
  withOpen(weeklyCheckIn, { ...weeklyCheckIn, title: 'Second check-in' }),
)

journey(
  'Back follows the branch that was taken and undoes its answers, and a failed step loses nothing',
  async ({ page, control }) => {
    const form = new CustomQuestionnaire(page)
    const [went, when, why, call] = hospitalVisits.questions.map(({ title }) => title)
    await form.openFromSchedule('Hospital visits')
    await form.press('Start')
    await form.option('No').click()
    // "No" skips the questions when and why, so Back must return from call straight to went.
    await form.nextTo(call)
    await form.backTo(went)
    await form.option('No', true).waitFor()

    await form.option('Yes').click()
    await form.nextTo(when)
    await form.acceptDate()
    await form.nextTo(why)
    await form.text().fill('A fever')
    // Just one request fails. The save reports it without offering to quit, and "Next" then sends
    // the same text again, so "A fever" is stored after all.
    await control.fail({ path: ANSWERS, method: 'POST', status: 400, times: 1 })
    await form.press('Save and complete later')
    await page.getByRole('alert').waitFor()
    assert.equal(await form.button('Quit anyway').count(), 0)
    await form.nextTo(call)
    assert.deepEqual(await answersTo(control, 'Hospital visits'), [
      ['went', 'yes'],
      ['when', '2026-06-17'],
      ['why', 'A fever'],
    ])

    // Back visits the "Yes" branch in reverse. The answers to why and when must go on the way, or
    // they would remain beside the "No" given next.
    for (const question of [why, when, went]) await form.backTo(question)
    await form.option('No').click()
    await form.saveForLater()
    await form.openFromSchedule('Hospital visits')
    await form.asks(call)
    await form.option('No, thank you').click()
    await form.press('Next')
    await form.button('Done').waitFor()
    // The questionnaire already counts as complete when "Done" appears, so leaving with Escape
    // instead must not change its status.
    await page.keyboard.press('Escape')
    await page.getByTestId('scheduledQue-Hospital visits-status_true').waitFor()
    assert.deepEqual(await answersTo(control, 'Hospital visits'), [
      ['went', 'no'],
      ['call', 'No, thank you'],
    ])
  },
  withOpen(hospitalVisits),
)

/** The next such request reaches the service, and its reply never comes back. */
async function loseReplyTo(page: Page, method: 'POST' | 'DELETE', pressed: Locator) {
  const address = new RegExp(ANSWERS)
  // The listener is set up before the press, as the request could otherwise fail unnoticed.
  const hasFailed = page.waitForEvent('requestfailed', (request) => address.test(request.url()))
  await page.route(address, async (route) => {
    if (route.request().method() !== method) return route.continue()
    // fetch lets the service act on the request, and abort then shows the page a network failure.
    // With abort alone, the service would never have received anything.
    await route.fetch()
    await route.abort()
  })
  await pressed.click()
  await hasFailed
  // Without this, later requests of the same method would lose their replies too.
  await page.unroute(address)
  await readMessage(page)
}

journey(
  'a lost reply neither holds the patient up nor leaves an answer twice or behind',
  async ({ page, control }) => {
    const form = new CustomQuestionnaire(page)
    const [went, when, , call] = hospitalVisits.questions.map(({ title }) => title)
    await form.openFromSchedule('Hospital visits')
    await form.press('Start')
    await form.option('No').click()
    await loseReplyTo(page, 'POST', form.button('Next'))
    // The service has already stored "No", though the page saw a failure. "Yes" must replace it,
    // leaving one entry for went.
    await form.option('Yes').click()
    await form.nextTo(when)
    assert.deepEqual(await answersTo(control, 'Hospital visits'), [['went', 'yes']])

    await form.acceptDate()
    await loseReplyTo(page, 'POST', form.button('Next'))
    // The answer to when is stored and then deleted, both without the page hearing of it. The next
    // Back therefore has to cope with an answer that is already gone.
    await loseReplyTo(page, 'DELETE', page.getByTestId('BackButton'))
    await form.backTo(went)
    await form.option('No').click()
    await form.nextTo(call)

    // The last answer hands the questionnaire in, and waits for "Next".
    await form.option('No, thank you').click()
    await form.saveForLater()
    await form.openFromSchedule('Hospital visits')
    await form.option('No, thank you', true).waitFor()
    // The choice for call is shown after reopening but is not among the stored answers until
    // "Next" is pressed.
    assert.deepEqual(await answersTo(control, 'Hospital visits'), [['went', 'no']])
    await form.press('Next')
    await page.getByText(hospitalVisits.completionText).waitFor()
    assert.deepEqual(await answersTo(control, 'Hospital visits'), [
      ['went', 'no'],
      ['call', 'No, thank you'],
    ])
  },
  withOpen(hospitalVisits),
)

journey(
  'without a network a questionnaire can be left all the same, at the second try',
  async ({ page, control }) => {
    const form = new CustomQuestionnaire(page)
    await form.openFromSchedule('Hospital visits')
    await form.press('Start')
    await form.option('No').click()
    await control.fail({ path: ANSWERS, status: 500 })
    await form.press('Save and complete later')
    await page.getByRole('alert').waitFor()
    assert.equal(await form.button('Quit anyway').count(), 0)
    await readMessage(page)
    // The first failed save only showed an alert. This second one also presses "Quit anyway",
    // which is offered only now.
    await form.saveForLater()
    await page.getByTestId('scheduleContainer').waitFor()
  },
  withOpen(hospitalVisits),
)

journey(
  'an answer that meets a maintenance, which signs the patient out, is there after the next sign-in',
  async ({ page, control }) => {
    const form = new CustomQuestionnaire(page)
    await form.openFromSchedule('Weekly check-in')
    await form.press('Start')
    await form.nextTo('How has your appetite been?')
    await form.option('Much less').click()
    await control.fail({ path: ANSWERS, status: 503 })
    await form.press('Next')
    await page.getByText('Technical issues').waitFor()

    // The failure has to be lifted before signing in again, so that the answer can be sent on with
    // "Next".
    await control.heal()
    await leaveAndReturn(page)
    await signIn(page, control)
    await form.openFromSchedule('Weekly check-in')
    await form.option('Much less', true).waitFor()
    await form.nextTo('What would you like help with?')
  },
  { signedInAs: 'demo' },
)

journey(
  'saving for later keeps that an answer was taken back, and names the last day also after a push',
  async ({ page, control }) => {
    const form = new CustomQuestionnaire(page)
    await form.openFromSchedule('Weekly check-in')
    await form.press('Start')
    // The definition leaves out the first two questions, so the form opens on the boxes of help.
    await form.box('Pain').click()
    await form.nextTo('How much energy have you had?')
    await form.backTo('What would you like help with?')
    // Pain was stored on the way to the next question. Unticking it leaves nothing chosen, and
    // saving must clear the stored answer, hence the empty list below.
    await form.box('Pain', true).click()

    await page.evaluate(() =>
      dispatchEvent(new CustomEvent('push', { detail: { BN20Modal: true } })),
    )
    await page.getByRole('dialog').getByRole('button', { name: 'Close' }).last().click()
    await form.press('Save and complete later')
    // Scheduled for 17 June, the questionnaire stays open through 19 June, its third day.
    await page.getByText(/until the end of 19 Jun 2026/).waitFor()
    assert.deepEqual(await answersTo(control, 'Weekly check-in'), [])
  },
  withOpen({ ...weeklyCheckIn, questions: weeklyCheckIn.questions.slice(2) }),
)

/**
 * Each entry breaks something else: a null question, a jump to a question 99 that does not exist,
 * missing lists of options, a missing title and a type called "drawing".
 */
const malformed = {
  id: 'malformed',
  title: 'Malformed',
  introductionText: null,
  questions: [
    null,
    {
      id: 'a',
      index: 7,
      type: 'choice',
      title: 'Astray',
      required: true,
      data: { answers: [null, { label: 'Go', value: '', nextQuestion: 99 }] },
    },
    {
      id: 'b',
      type: 'helpText',
      title: 'Required help',
      required: true,
      data: { text: 'No list' },
    },
    { id: 'c', type: 'choice', title: 'No options', required: true, data: null },
    { id: 'd', type: 'range', required: true },
    { id: 'e', type: 'drawing', required: true },
  ],
}

journey(
  'a malformed definition can be passed to its end, and one without questions does not open',
  async ({ page }) => {
    const form = new CustomQuestionnaire(page)
    await form.openFromSchedule('Hollow')
    await page.getByRole('alert').waitFor()

    await form.openFromSchedule('Malformed')
    await form.press('Start')
    await form.option('Go').click()
    // Six entries less the null one make five steps. The jump to 99 leads on to 2/5, and the
    // required questions that cannot be answered let "Next" through.
    for (const progress of ['1/5', '2/5', '3/5', '4/5', '5/5']) {
      await page.getByText(progress, { exact: true }).waitFor()
      await form.press('Next')
    }
    await form.button('Done').waitFor()
  },
  withOpen(malformed, { id: 'hollow', title: 'Hollow', questions: null }),
)
