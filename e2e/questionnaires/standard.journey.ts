import assert from 'node:assert/strict'
import type { Locator, Page, Route } from 'playwright-core'

import { carePlan } from '@e2e/schedule/carePlan'
import type { Control } from '@e2e/support/Control'
import { leadsToTheEnd, SMALL_PHONE } from '@e2e/support/inSight'
import { journey, readMessage } from '@e2e/support/journey'
import { StandardQuestionnaire } from './pages/StandardQuestionnaire'
import { postedAnswers } from './storedAnswers'

const withOpen = (questionnaireType: string) => ({
  signedInAs: 'empty' as const,
  prepare: (control: Control) =>
    carePlan(control).addQuestionnaire({
      questionnaireUserEventId: 'due',
      questionnaireType,
      date: '2026-06-16',
    }),
})

const valuesOf = async (control: Control) =>
  (await postedAnswers(control)).map(([, value]) => value)

const tell = (page: Page, event: 'link' | 'push', detail: unknown) =>
  page.evaluate(([name, given]) => dispatchEvent(new CustomEvent(name, { detail: given })), [
    event,
    detail,
  ] as const)

/** Keeps the first post of a log type on its way, until it is made to fail. */
async function holdPostOf(page: Page, logType: string) {
  let hold: ((route: Route) => void) | undefined
  const held = new Promise<Route>((resolve) => (hold = resolve))
  await page.route('**/api/v1/logs', (route) => {
    if (!hold || !route.request().postData()?.includes(logType)) return route.continue()
    hold(route)
    hold = undefined
  })
  return { fail: async () => (await held).abort() }
}

async function endsCompleted(page: Page, type: string) {
  await page.getByText('Thank you for contributing to our cancer research Tom!').waitFor()
  await page.clock.fastForward(4000)
  await page.getByTestId(`scheduledQue-${type}-status_true`).waitFor()
}

for (const { type, name, first, last, options, pagesAfter } of [
  { type: 'FACTG', name: 'FACT-G', first: 1, last: 7, options: 5, pagesAfter: [] },
  { type: 'BN20', name: 'BN-20', first: 31, last: 50, options: 4, pagesAfter: [] },
  { type: 'QLQC30', name: 'QLQ-C30', first: 1, last: 30, options: 4, pagesAfter: [5, 15, 28] },
]) {
  journey(
    `${name} is answered from its welcome to its end, and the service holds just those answers`,
    async ({ page, control }) => {
      const questionnaire = await StandardQuestionnaire.openFromSchedule(page, name)
      await questionnaire.begin()
      const given = []
      for (let number = first; number <= last; number += 1) {
        const value = (number % options) + 1
        await questionnaire.answer(`${number}/${last}`, value)
        given.push([given.length + 1, value, 'due'])
        if (!pagesAfter.includes(number)) continue
        await questionnaire.option(1).waitFor({ state: 'detached' })
        await questionnaire.press('Next')
      }
      await endsCompleted(page, type)
      // Each log type begins with the place of its question.
      const posted = (await postedAnswers(control)).map(([logType, ...rest]) => [
        parseInt(String(logType)),
        ...rest,
      ])
      assert.deepEqual(posted, given)
    },
    withOpen(type),
  )
}

journey(
  'EQ-5D is still open after answers were given again, resumes after a restart, and ends with the scale',
  async ({ page, control, reopen }) => {
    const before = await StandardQuestionnaire.openFromSchedule(page, 'EQ-5D')
    await before.begin()
    for (const counter of ['1/6', '2/6', '3/6']) await before.answer(counter, 1)
    for (const counter of ['4/6', '3/6', '2/6']) {
      await before.shows(counter)
      await before.press('Back')
    }
    for (const counter of ['1/6', '2/6', '3/6']) await before.answer(counter, 2)
    await before.shows('4/6')
    await page.keyboard.press('Escape')
    await before.shows(/until the end of 18 Jun 2026/)
    await page.getByText('Quit anyway').click()
    await before.shows('(3/6 complete)')

    const again = await reopen()
    const after = await StandardQuestionnaire.openFromSchedule(again, 'EQ-5D')
    await after.answer('4/6', 3)
    await after.answer('5/6', 4)
    await after.shows('You will see a scale from 0 to 100.')
    await after.press('Next')
    const health = await after.touchScale()
    await after.press('Submit')
    await endsCompleted(again, 'EQ5D')
    assert.deepEqual(await valuesOf(control), [1, 1, 1, 2, 2, 2, 3, 4, `0.${health}`])
  },
  withOpen('EQ5D'),
)

journey(
  'an answer that fails is said so and stays chosen; one that is stored leads on without the schedule',
  async ({ page, control }) => {
    const questionnaire = await StandardQuestionnaire.openFromSchedule(page, 'FACT-G')
    await questionnaire.begin()
    await control.fail({ path: '/logs', status: 400, times: 1 })
    await questionnaire.answer('1/7', 4)
    await page.getByRole('alert').waitFor()
    await readMessage(page)
    assert.ok(await questionnaire.option(4).isChecked())

    await control.fail({ path: '/schedule', status: 400 })
    await questionnaire.press('Next')
    await questionnaire.shows('2/7')
    assert.deepEqual(await postedAnswers(control), [['1_LACK_OF_ENERGY', 4, 'due']])
  },
  withOpen('FACTG'),
)

journey(
  'a link and a push leave a half-done FACT-G untouched, and BN20 posts each answer once',
  async ({ page, control }) => {
    const screen = await StandardQuestionnaire.openFromSchedule(page, 'FACT-G')
    await screen.begin()
    for (const counter of ['1/7', '2/7', '3/7']) await screen.answer(counter, 5)
    await screen.shows('4/7')

    await tell(page, 'link', 'ostiva://eq5d')
    await screen.begin()
    await screen.answer('1/6', 2)
    await screen.shows('2/6')

    await tell(page, 'push', { BN20Modal: true })
    const modal = StandardQuestionnaire.inModal(page)
    await modal.begin()
    const held = await holdPostOf(page, '1_UNCERTAIN_FUTURE')
    await modal.answer('31/50', 1)
    await modal.answer('32/50', 1)
    await held.fail()
    for (let number = 31; number < 50; number += 1) await modal.answer(`${number}/50`, 1)
    await page.clock.fastForward(10_000)
    await modal.answer('50/50', 3)
    await modal.shows('Your answers have been saved.')
    await page.clock.fastForward(4000)
    await page.getByRole('dialog').waitFor({ state: 'detached' })

    const posted = await postedAnswers(control)
    assert.deepEqual(posted.slice(0, 4), [
      ['1_LACK_OF_ENERGY', 5, 'due'],
      ['2_NAUSEA', 5, 'due'],
      ['3_TROUBLE_MEETING_FAMILY_NEEDS', 5, 'due'],
      ['MOBILITY', 2, undefined],
    ])
    const bn20 = posted.slice(4)
    assert.deepEqual([bn20.length, new Set(bn20.map(([logType]) => logType)).size], [20, 20])
    assert.deepEqual(bn20.at(-1), ['20_TROUBLE_BLADDER', 3, undefined])

    // The screen beneath has taken over none of the modal's answers.
    await screen.begin()
    assert.equal(await page.getByRole('radio', { checked: true }).count(), 0)
    await screen.press('Save and continue later')
    await page.getByText('Quit anyway').click()
    await screen.shows('(3/7 complete)')
    await StandardQuestionnaire.openFromSchedule(page, 'FACT-G')
    await screen.shows('4/7')
  },
  withOpen('FACTG'),
)

journey(
  'in large text the buttons are whole and in sight, however long their page is',
  async ({ page }) => {
    const shareInSight = (button: Locator) =>
      button.evaluate(
        (element) =>
          new Promise<number>((resolve) => {
            const observer = new IntersectionObserver(([entry]) => resolve(entry.intersectionRatio))
            observer.observe(element)
          }),
      )
    await page.getByTestId('homeScreen').waitFor()
    await tell(page, 'push', { BN20Modal: true })
    for (const name of ['Participate', 'Start', 'Next']) {
      const button = page.getByRole('dialog').getByRole('button', { name, exact: true })
      await button.waitFor()
      assert.equal(await shareInSight(button), 1, name)
      if (name !== 'Next') await button.click()
    }
  },
  { signedInAs: 'empty', settings: { TEXT_SCALE: '1.5' } },
)

journey(
  'on a small phone, an arrow leads to the last answer of a questionnaire in a modal',
  async ({ page }) => {
    await page.getByTestId('homeScreen').waitFor()
    await tell(page, 'push', { EQ5DModal: true })
    const modal = page.getByRole('dialog')
    await StandardQuestionnaire.inModal(page).begin()
    await leadsToTheEnd(modal, 'Next', modal.getByRole('radio').last())
  },
  { signedInAs: 'empty', ...SMALL_PHONE },
)
