import { act, fireEvent, screen } from '@testing-library/react-native'

import { globalGetCurrentRoute, globalNavigate } from '@/core/navigation/globalNavigation'
import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import { MixpanelTracker } from '@/platform/eventAnalytics'
import { patients } from '@backend/accounts/patients'
import { storedAnswers } from '@e2e/questionnaires/storedAnswers'
import { carePlan } from '@e2e/schedule/carePlan'
import type { Control } from '@e2e/support/Control'
import { goTo, press, pressBackKey, pressTestId, see, type, wait } from '@walks/support/person'
import { pickDate } from '@walks/support/pickDate'
import { walk } from '@walks/support/walk'

const withOpen = (questionnaireType: string, questionnaireTypeId: string) => ({
  signedInAs: 'empty' as const,
  prepare: (control: Control) =>
    carePlan(control).addQuestionnaire({
      questionnaireType,
      questionnaireTypeId,
      date: '2026-06-17',
    }),
})

const answersAt = async (control: Control) =>
  (await storedAnswers(control)).answers.map(({ answer }) => answer)

async function openFromHome() {
  await pressTestId('scheduledQuestionnaire')
  await press(/, day 1/)
}

async function nextTo(text: string | RegExp) {
  await press('Next')
  await see(text)
  // Nobody answers sooner, and until then the button takes no other press.
  await wait(1000)
}

const layOut = (testId: string, height: number) =>
  fireEvent(screen.getByTestId(testId), 'layout', { nativeEvent: { layout: { height } } })

walk(
  'a custom questionnaire leads from Home through every type of question to its thanks',
  async ({ control }) => {
    await openFromHome()
    await press('Start')
    await nextTo('2/6')
    await press('Much less', 'radio')
    await nextTo('3/6')
    await press('Pain', 'checkbox')
    await nextTo('4/6')
    layOut('SliderHalf', 300)
    const energy = screen.getByLabelText(/^How much energy.*, from 0 \(None\) to 10 \(Plenty\)$/)
    expect(energy).toHaveAccessibilityValue({ text: 'Not answered yet' })
    // Android would say it too.
    expect(energy.props['aria-valuenow']).toBeUndefined()
    fireEvent(energy, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } })
    expect(energy).toHaveAccessibilityValue({ text: '6' })
    await nextTo('5/6')
    // Late in the evening, when it is the next day in UTC.
    await pickDate('DateQuestion', '2026-06-02T23:30:00-04:00')
    await nextTo('6/6')
    await type(/^Is there anything else/, 'No')
    await nextTo(/^Thank you\./)
    await press('Done')
    await see(/^1 questionnaire completed/)
    expect(await answersAt(control)).toEqual([null, '3', 'Pain', '6', '2026-06-02', 'No'])
  },
  withOpen('Weekly check-in', 'weekly-check-in'),
)

walk(
  'a branching questionnaire reports each page that is entered and left',
  async () => {
    const track = jest.spyOn(MixpanelTracker, 'trackWithProperties')
    await openFromHome()
    await press('Start')
    await press('No', 'radio')
    await nextTo(/^Would you like a nurse/)
    await pressTestId('BackButton')
    await see(/^Did you have to go/)
    await press('Save and complete later')
    await see('Quit anyway')

    const events = track.mock.calls
      .filter(([event]) => event.includes('Questionnaire'))
      .map(([event, properties]) => [event, properties?.['Questionnaire number']].join(' ').trim())
    expect(events).toEqual([
      'openedQuestionnaireIntro',
      'stayedOnQuestionnaireIntro',
      'openedQuestionnaireSingleSelect 1',
      'QuestionnaireNext',
      'stayedOnQuestionnaireSingleSelect 1',
      'openedQuestionnaireSingleSelect 4',
      'QuestionnaireBack',
      'stayedOnQuestionnaireSingleSelect 4',
      'openedQuestionnaireSingleSelect 1',
      'QuestionnaireQuitModal 1',
    ])
  },
  withOpen('Hospital visits', 'hospital-visits'),
)

walk(
  'what was typed is still there after a step back to correct the answer before it, sent or not',
  async ({ control }) => {
    const [when, why, call] = [/^On which day/, /^What was the reason/, /^Would you like a nurse/]
    const back = async (text: RegExp) => {
      await pressTestId('BackButton')
      await see(text)
    }
    await openFromHome()
    await press('Start')
    await press('Yes', 'radio')
    await nextTo(when)
    await pickDate('DateQuestion', '2026-06-02T12:00:00-04:00')
    await nextTo(why)
    await type(why, 'A fever that would not go')
    await back(when)
    await pickDate('DateQuestion', '2026-06-03T12:00:00-04:00')
    await nextTo(why)
    await nextTo(call)

    await back(why)
    await back(when)
    await nextTo(why)
    await nextTo(call)
    expect(await answersAt(control)).toEqual(['yes', '2026-06-03', 'A fever that would not go'])
  },
  withOpen('Hospital visits', 'hospital-visits'),
)

walk(
  'the choice on the screen is saved before the back key offers to quit, and holds nobody if it cannot be',
  async ({ control }) => {
    await openFromHome()
    await press('Start')
    await press('No', 'radio')
    await control.fail({ path: 'questionnaires/answers', status: 500, times: 1 })
    await pressBackKey()
    await see(/don’t know whether this worked/)
    expect(screen.queryByText('Quit anyway')).toBeNull()
    await pressBackKey()
    await press('Return to questionnaire')
    await wait()

    await press('Yes', 'radio')
    await pressBackKey()
    await press('Quit anyway')
    expect(await answersAt(control)).toEqual(['yes'])
  },
  { ...withOpen('Hospital visits', 'hospital-visits'), onlyOn: 'android' },
)

walk(
  'the back key hands nothing in: the last answer waits on the phone until it is sent',
  async ({ control }) => {
    await openFromHome()
    await press('Start')
    await press('No', 'radio')
    await nextTo(/^Would you like a nurse/)
    await press('Yes, please', 'radio')
    await pressBackKey()
    await press('Quit anyway')
    expect(await answersAt(control)).toEqual(['no'])

    await press(/, day 1/)
    await see(/^Would you like a nurse/)
    expect(screen.getByRole('radio', { name: 'Yes, please' })).toBeChecked()
    await press('Next')
    await press('Done')
    expect(await answersAt(control)).toEqual(['no', 'Yes, please'])
  },
  { ...withOpen('Hospital visits', 'hospital-visits'), onlyOn: 'android' },
)

walk(
  'a slow answer is sent once and unchanged, and does not fetch back a user who has left',
  async ({ control }) => {
    await openFromHome()
    await press('Start')
    await press('No', 'radio')
    await nextTo(/^Would you like a nurse/)
    await press('Yes, please', 'radio')
    await control.fail({ path: 'questionnaires/answers', delay: 3000 })
    await press('Next')
    await press('No, thank you', 'radio')
    await press('Next')
    expect(screen.getByRole('radio', { name: 'Yes, please' })).toBeChecked()

    await goTo(Route.DailySchedule)
    await wait(3500)
    expect(globalGetCurrentRoute()?.name).toBe(Route.DailySchedule)
    expect(screen.getByTestId('scheduledQue-Hospital visits-status_true')).toBeOnTheScreen()
    expect(await answersAt(control)).toEqual(['no', 'Yes, please'])
    expect((await control.requests()).filter((line) => line.includes('/answers'))).toHaveLength(2)
  },
  withOpen('Hospital visits', 'hospital-visits'),
)

walk(
  'a backend that confirms answers without a body holds nobody up, and gets each answer once',
  async ({ control }) => {
    await openFromHome()
    await press('Start')
    await press('No', 'radio')
    await nextTo(/^Would you like a nurse/)
    await pressTestId('BackButton')
    await see(/^Did you have to go/)
    expect(screen.getByRole('radio', { name: 'No' })).toBeChecked()
    await press('Yes', 'radio')
    await nextTo(/^On which day/)
    await pressTestId('BackButton')
    await press('No', 'radio')
    await nextTo(/^Would you like a nurse/)
    await press('Yes, please', 'radio')
    await press('Next')
    await press('Done')
    expect(await answersAt(control)).toEqual(['no', 'Yes, please'])
  },
  {
    ...withOpen('Hospital visits', 'hospital-visits'),
    changeAnswer: (answer, path) => (path.includes('questionnaires/answers') ? undefined : answer),
  },
)

for (const button of ['NextButton', 'BackButton'])
  walk(
    `an answer from another phone is seen before ${button} replaces or removes it`,
    async ({ control }) => {
      await openFromHome()
      await press('Start')
      await nextTo('2/6')
      await press('Much less', 'radio')
      await nextTo('3/6')
      const [{ questionnaireUserEventId }] = (await storedAnswers(control)).answers
      await control.sendAs(patients.empty.email, 'POST', 'api/v1/questionnaires/answers', {
        questionnaireUserEventId,
        questionId: 'help',
        answer: 'Pain',
      })

      await press('Next')
      await see(/has an answer already/)
      await wait(1000)
      await pressTestId(button)
      await screen.findByRole('checkbox', { name: 'Pain', checked: true })
      await wait(1000)
      expect(await answersAt(control)).toEqual([null, '3', 'Pain'])

      await press('Next')
      await see('4/6')
      expect(await answersAt(control)).toEqual([null, '3', 'Pain'])
    },
    withOpen('Weekly check-in', 'weekly-check-in'),
  )

walk(
  'an answer that is tried again as the user leaves is not stored under the next questionnaire',
  async ({ control }) => {
    await pressTestId('scheduledQuestionnaire')
    await press(/First, day 1/)
    await press('Start')
    await press('No', 'radio')
    await control.fail(
      { path: 'questionnaires/answers', status: 400, times: 1 },
      { path: 'custom/First', delay: 4000 },
    )
    await press('Next')
    await screen.findByRole('button', { name: 'Next', busy: false })
    await press('Next')

    await act(async () => globalNavigate(StackNavigatorRoute.Dashboard))
    await press(/Second, day 1/)
    await wait(4500)
    await press('Start')
    expect(await answersAt(control)).toEqual([])
    await press('Yes', 'radio')
    await nextTo(/^On which day/)
    expect((await storedAnswers(control)).answers).toMatchObject([
      { questionnaireUserEventId: 'Second', answer: 'yes' },
    ])
  },
  {
    signedInAs: 'empty',
    async prepare(control) {
      for (const name of ['First', 'Second']) {
        await carePlan(control).addQuestionnaire({
          questionnaireUserEventId: name,
          questionnaireType: name,
          questionnaireTypeId: 'hospital-visits',
          date: '2026-06-17',
        })
      }
    },
  },
)

walk(
  'the settings list the answers that were given',
  async () => {
    await goTo(Route.SettingsRoot)
    await pressTestId('Settings-MyQuestionnaires')
    await press('EQ5D, 20 May 2026')
    expect(await see('65%')).toHaveLength(1)
  },
  { signedInAs: 'demo' },
)

walk(
  'an answer that could not be saved waits on the phone, and is sent when the questionnaire goes on',
  async ({ control }) => {
    await openFromHome()
    await press('Start')
    await press('No', 'radio')
    await control.fail({ path: 'questionnaires/answers', status: 500, times: 1 })
    await pressBackKey()
    await pressBackKey()
    await press('Quit anyway')
    expect(await answersAt(control)).toEqual([])

    await press(/, day 1/)
    await press('Start')
    expect(screen.getByRole('radio', { name: 'No' })).toBeChecked()
    await nextTo(/^Would you like a nurse/)
    expect(await answersAt(control)).toEqual(['no'])
  },
  { ...withOpen('Hospital visits', 'hospital-visits'), onlyOn: 'android' },
)

walk(
  'a correction that could not be saved is on the screen again later, and replaces the first answer',
  async ({ control }) => {
    await openFromHome()
    await press('Start')
    await press('No', 'radio')
    await nextTo(/^Would you like a nurse/)
    await pressTestId('BackButton')
    await press('Yes', 'radio')
    await control.fail({ method: 'PATCH', path: '', status: 500 })
    await press('Save and complete later')
    await see(/don’t know whether this worked/)
    await wait(1000)
    await press('Save and complete later')
    await press('Quit anyway')
    await control.heal()

    await press(/, day 1/)
    await see(/^Did you have to go/)
    expect(screen.getByRole('radio', { name: 'Yes' })).toBeChecked()
    await nextTo(/^On which day/)
    expect(await answersAt(control)).toEqual(['yes'])
  },
  withOpen('Hospital visits', 'hospital-visits'),
)
