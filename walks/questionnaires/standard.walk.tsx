import { act, fireEvent, screen } from '@testing-library/react-native'

import { Route } from '@/core/navigation/routes'
import { receivedRemotePushNotification } from '@/notifications/remote/actions'
import { postedAnswers } from '@e2e/questionnaires/storedAnswers'
import { carePlan } from '@e2e/schedule/carePlan'
import type { Control } from '@e2e/support/Control'
import { notificationCentre } from '@walks/support/notificationCentre'
import { arriveAt, goTo, press, pressBackKey, pressFirst, see, wait } from '@walks/support/person'
import { walk } from '@walks/support/walk'

const NOT_ASKED = -1
const TODAY = '2026-06-17'

const withOpen = (questionnaireType: string) => ({
  signedInAs: 'empty' as const,
  prepare: (control: Control) =>
    carePlan(control).addQuestionnaire({
      questionnaireUserEventId: 'due',
      questionnaireType,
      date: TODAY,
    }),
})

const push = (flag: string) =>
  receivedRemotePushNotification({ notification: { additionalData: { [flag]: true } } })

async function goOn(button = 'Next') {
  await press(button)
  await wait()
}

async function begin() {
  await goOn('Participate')
  await goOn('Start')
}

async function answer(option: string | RegExp, button?: string) {
  await press(option, 'radio')
  await goOn(button)
}

/** The questions of EQ-5D before its scale, and the page about that. */
async function answerDimensions() {
  for (const option of [
    /^I can walk/,
    /^I can wash/,
    /^I can do/,
    /^I feel no pain/,
    /^I don’t feel/,
  ])
    await answer(option)
  await goOn()
}

async function openFromSchedule(name: RegExp) {
  await goTo(Route.DailySchedule)
  await press(name)
}

walk(
  'QLQ-C30 leads over its information pages and grades to the thanks',
  async ({ control }) => {
    await openFromSchedule(/QLQ-C30 questionnaire/)
    await begin()
    for (let number = 1; number <= 28; number += 1) {
      await see(`${number}/30`)
      await answer('2 - A little')
      if ([5, 15, 28].includes(number)) await goOn()
    }
    await answer('7, Excellent')
    await answer('4', 'Submit')
    await see(/Thank you for contributing/)
    await wait(4000)
    await arriveAt(Route.DailySchedule)
    const posted = await postedAnswers(control)
    expect(posted).toHaveLength(30)
    expect(posted.at(-1)).toEqual(['30_OVERALL_QUALITY_OF_LIFE_RATE', 4, 'due'])
  },
  withOpen('QLQC30'),
)

walk(
  'the last answer is stored although the user has left, who is not fetched back by thanks for it',
  async ({ control }) => {
    await openFromSchedule(/FACT-G questionnaire/)
    await begin()
    for (let number = 1; number < 7; number += 1) await answer('Somewhat')
    await control.fail({ path: '/logs', delay: 5000 })
    await answer('Somewhat', 'Submit')
    await press('Save and continue later')
    await press('Quit anyway')
    await arriveAt(Route.DailySchedule)
    await goTo(Route.FeedbackRoot)
    await wait(10_000)
    await arriveAt(Route.FeedbackRoot)
    expect(screen.queryByText(/Thank you for contributing/)).toBeNull()
    expect(await postedAnswers(control)).toHaveLength(7)
  },
  withOpen('FACTG'),
)

walk(
  'who changes an answer that is still on its way stays at it until the change is sent',
  async ({ control }) => {
    await openFromSchedule(/FACT-G questionnaire/)
    await begin()
    await control.fail({ path: '/logs', delay: 8000, times: 1 })
    await answer('Somewhat')
    await press('Save and continue later')
    await press('Quit anyway')
    await press(/FACT-G questionnaire/)
    await press('Very much', 'radio')
    await wait(10_000)
    await see('1/7')
    await goOn()
    await see('2/7')
    expect((await postedAnswers(control)).map(([, value]) => value)).toEqual([3, 5])
  },
  withOpen('FACTG'),
)

walk(
  'a screen keeps its event and its last day under a pushed modal',
  async ({ control, dispatch }) => {
    await openFromSchedule(/FACT-G questionnaire/)
    await begin()
    await press('Somewhat', 'radio')
    await dispatch(push('BN20Modal'))
    await begin()
    await see('31/50')
    await press('Close')
    await goOn()
    expect(await postedAnswers(control)).toEqual([['1_LACK_OF_ENERGY', 3, 'due']])

    await press('Save and continue later')
    await see(/until the end of 19 Jun 2026/)
    await press('Quit anyway')
    await arriveAt(Route.DailySchedule)
    await see('(1/7 complete)')
  },
  withOpen('FACTG'),
)

walk(
  'a push for the questionnaire on screen opens it afresh, without the event; the back key asks first',
  async ({ control, dispatch }) => {
    await openFromSchedule(/FACT-G questionnaire/)
    await begin()
    await dispatch(push('FACT-G'))
    await begin()
    await answer('Very much')
    expect(await postedAnswers(control)).toEqual([['1_LACK_OF_ENERGY', 5, undefined]])

    await pressBackKey()
    await see(/until the end of 17 Jun 2026/)
    await press('Return to questionnaire')
    await see('2/7')
  },
  { ...withOpen('FACTG'), onlyOn: 'android' },
)

async function raiseHealthScale() {
  const scale = await screen.findByLabelText(/^Your health TODAY, from 0 \(The worst/)
  await act(async () =>
    fireEvent(scale, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } }),
  )
}

walk(
  'the EQ-5D modal returns to an answer that failed, and thanks only when all have arrived',
  async ({ control, dispatch, getState }) => {
    await dispatch(push('EQ5DModal'))
    await begin()
    await answerDimensions()
    await control.fail({ path: '/logs', status: 400, times: 1 })
    await raiseHealthScale()
    await goOn('Submit')
    await wait(4500)
    await see('6/6')

    await raiseHealthScale()
    await goOn('Submit')
    await see('Your answers have been saved.')
    await wait(4000)
    expect(getState().modals.currentModal).toBeNull()
    expect((await postedAnswers(control)).map(([, value]) => value)).toEqual([
      1,
      1,
      1,
      1,
      1,
      expect.stringMatching(/^0\.[56]\d$/),
    ])
  },
  { signedInAs: 'empty' },
)

walk(
  'the prompt for reminders names the day, and a no is kept',
  async ({ getState }) => {
    await see(/^In 2 days you will receive a questionnaire/)
    await press('Close')
    await wait()
    expect(getState().modals.currentModal).toBeNull()
    expect(getState().permissions.notifications.permissionState).toBe('DECLINED')
  },
  {
    signedInAs: 'empty',
    stored: {
      permissions: {
        notifications: { permissionState: 'POSTPONED', modalReminderLastSeen: `${TODAY}T09:00` },
      },
      modalPrompt: { pushNotificationModal: { lastShownDate: null } },
    },
    async prepare(control) {
      notificationCentre.status = NOT_ASKED
      await carePlan(control).addQuestionnaire({ date: '2026-06-19' })
    },
  },
)

describe.each([
  ['EQ5D', /EQ-5D questionnaire/, /^I can walk/, '2/6'],
  ['BN20', /BN-20 questionnaire/, /A little/, '32/50'],
])('%s', (type, card, option, secondQuestion) => {
  walk(
    'opens from the schedule as a screen, and posts the first answer for its event',
    async ({ control }) => {
      await openFromSchedule(card)
      await begin()
      await answer(option)
      await see(secondQuestion)
      expect((await postedAnswers(control)).map((posted) => posted.at(-1))).toEqual(['due'])
    },
    withOpen(type),
  )
})

walk(
  'each calm press of Back and Next counts, and the health scale keeps what was chosen on it',
  async () => {
    await openFromSchedule(/EQ-5D questionnaire/)
    await begin()
    await answerDimensions()
    const scale = await screen.findByLabelText(/^Your health TODAY, from 0 \(The worst/)
    expect(scale).toHaveAccessibilityValue({ text: 'Not answered yet' })
    await raiseHealthScale()
    const [chosen] = await see(/^\d+%$/)
    const value = String(chosen.props.children)
    expect(scale).toHaveAccessibilityValue({ text: value })

    for (const earlier of [/^You will see a scale/, '5/6', '4/6']) {
      // The header's arrow, which comes last, is named so too.
      await pressFirst('Back')
      await see(earlier)
      await wait(600)
    }
    for (const later of ['5/6', /^You will see a scale/, '6/6']) {
      await press('Next')
      await see(later)
      await wait(300)
    }
    await see(value)
    expect(screen.getByRole('button', { name: 'Submit' })).toBeEnabled()
  },
  withOpen('EQ5D'),
)
