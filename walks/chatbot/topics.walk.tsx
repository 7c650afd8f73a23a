import { screen, userEvent, within } from '@testing-library/react-native'

import { setChatBot } from '@/chatbot/saved/actions'
import { StackNavigatorRoute } from '@/core/navigation/routes'
import { arriveAt, press, see, wait } from '@walks/support/person'
import { walk } from '@walks/support/walk'

const signedIn = { signedInAs: 'empty' } as const

const steps = () => screen.getAllByTestId('chatbotStep')
const lastStep = () => within(steps().at(-1)!)

/** Presses an option of the first step; what it leads to comes last. */
async function pick(name: string) {
  await userEvent.press(within(steps()[0]).getByRole('button', { name }))
}

async function readTopics(topics: Record<string, RegExp>) {
  for (const [name, opening] of Object.entries(topics)) {
    await pick(name)
    expect(lastStep().getByText(opening)).toBeOnTheScreen()
  }
}

walk(
  'each emotion leads to its own words, also a second time, and takes nothing back',
  async ({ dispatch, getState }) => {
    await dispatch(setChatBot('struggling'))
    await see(/you are not coping well/)
    await readTopics({
      Guilt: /blame themselves/,
      'Sadness or depression': /natural to feel sad/,
      'Shock and denial': /can’t believe/,
      'Feeling alone': /feel cut off/,
      Avoidance: /not finding out much/,
      'Fear and anxiety': /worry about their treatment/,
      Anger: /normal to feel angry/,
    })
    await readTopics({ Guilt: /blame themselves/ })
    expect(steps()).toHaveLength(9)
    const chosenIn = (place: number) =>
      within(steps()[place]).getByRole('button', { selected: true })
    expect(chosenIn(0)).toHaveTextContent('Guilt')
    expect(chosenIn(1)).toHaveTextContent('Sadness or depression')
    expect(getState().chatBot.struggling[3]).toBe('app.chats.strugglingFlowLabels.avoidance')

    await pick('Not now, thank you')
    await press('No')
    await arriveAt(StackNavigatorRoute.Dashboard)
  },
  signedIn,
)

walk(
  'tips open and close each by itself, and the words on avoidance stay open',
  async ({ dispatch }) => {
    await dispatch(setChatBot('struggling'))
    await press('Fear and anxiety')
    await press(/Give yourself a break/)
    await press(/power of talking/)
    await see(/Put your phone away/)
    expect(screen.queryByText('Two things to try:')).toBeNull()
    await press(/Give yourself a break/)
    expect(screen.queryByText(/Put your phone away/)).toBeNull()
    await see('Who could you talk to?')

    await pick('Avoidance')
    expect(screen.queryByText(/hard to accept/)).toBeNull()
    await userEvent.press(lastStep().getByText('Continue reading'))
    await see(/hard to accept/)
    expect(lastStep().queryByText('Continue reading')).toBeNull()
  },
  signedIn,
)

walk(
  'each topic of the tour leads to its own words',
  async ({ dispatch }) => {
    await dispatch(setChatBot('medication'))
    await see(/The app has helped \d+ other/)
    await readTopics({
      'Add appointment': /then the plus button/,
      'Log symptoms': /To log a symptom/,
      'Log activities': /To log an activity/,
      'Log temperature': /To log your temperature/,
      Reporting: /Reports make it easier/,
    })
    await pick('Not today, thank you')
    await see('Is there anything else you would like to know?')
  },
  signedIn,
)

walk(
  'a first appointment has a tour of its own',
  async ({ dispatch }) => {
    await dispatch(setChatBot('appointment'))
    await see(/^Add your appointments/)
    await readTopics({ Reporting: /Reports make it easier/ })
  },
  signedIn,
)

walk(
  'the greeting names no number of people when none arrives',
  async ({ dispatch, control }) => {
    await control.fail({ path: 'user/statistics', status: 404 })
    await dispatch(setChatBot('medication'))
    await see(/added your first medication/)
    await wait()
    expect(screen.queryByText(/The app has helped/)).toBeNull()
    await readTopics({ Reporting: /Reports make it easier/ })
  },
  signedIn,
)
