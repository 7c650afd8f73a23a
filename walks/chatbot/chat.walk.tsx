import { fireEvent, screen } from '@testing-library/react-native'

import { Route, StackNavigatorRoute } from '@/core/navigation/routes'
import { MixpanelTracker } from '@/platform/eventAnalytics'
import { patients } from '@backend/accounts/patients'
import { arriveAt, goTo, press, pressTestId, see, type, wait } from '@walks/support/person'
import { walk } from '@walks/support/walk'

const chats = ['struggling', 'fatigue']
const twoChatsWait = {
  signedInAs: 'empty',
  stored: {
    chatBot: { isChatBubbleActive: true, currentFlow: 'multipleChatBots', chatBotsList: chats },
    saved: { chats },
  },
} as const

function watchEvents(names: RegExp) {
  const track = jest.spyOn(MixpanelTracker, 'trackWithProperties').mockClear()
  return () => track.mock.calls.map(([name]) => name).filter((name) => names.test(name))
}

async function replyToLatest(name: string) {
  fireEvent.press((await screen.findAllByRole('button', { name })).at(-1)!)
}

walk(
  'one of two chats is read to its end, and the other is dismissed',
  async () => {
    const events = watchEvents(/^(opened|dismissed)(Chat|Multiple|Fatigue)/)
    await press(/You have 2 unread conversations/)
    await press('Learn about fatigue')
    for (let step = 0; step < 3; step += 1) await replyToLatest('Yes')
    expect(screen.queryByText(/Don’t drive/)).toBeNull()
    await press('Continue reading')
    await see(/Don’t drive/)
    await replyToLatest('Yes')
    await press('Ok, thank you')
    await press('Not today, thank you')
    expect(screen.queryByTestId('chatbot-pulsing-dot')).toBeNull()
    await replyToLatest('No')

    await see(/You've logged you are not coping well/)
    expect(screen.getByTestId('chatbot-pulsing-dot')).toBeOnTheScreen()
    await pressTestId('chatBubbleClose')
    await press('Contact support')
    await arriveAt(Route.ContactUs)
    expect(events().sort()).toEqual([
      'dismissedChatbot',
      'openedChatBot',
      'openedChatbotFatigue',
      'openedChatbotStruggling',
      'openedFatigueFlow',
      'openedMultipleFlows',
    ])
  },
  twoChatsWait,
)

walk(
  'chats that were left unread are among the saved ones until they are removed',
  async () => {
    await press('Open chat')
    await press('Quit without reading')
    await see('Contact support')
    await goTo(Route.SettingsSaved)
    await press('Remove chat guide through struggling')
    await press('Remove chat guide through fatigue')
    await see(/^Nothing is here yet/)
  },
  twoChatsWait,
)

walk(
  'a message is sent once, however quickly Send is pressed, and is forgotten with the chat',
  async ({ control, getState }) => {
    await goTo(Route.ChatBot)
    await see('Hey Tom!')
    const send = screen.getByRole('button', { name: 'Send' })
    expect(send).toBeDisabled()
    await type(/^Type your message/, 'Where are\nmy reports? ')
    fireEvent.press(send)
    fireEvent.press(send)
    expect(screen.queryByTestId('thankYouReportSent')).toBeNull()

    await press('Quit chat')
    await arriveAt(StackNavigatorRoute.Dashboard)
    await wait()
    expect(await control.send('GET', `feedback/${patients.empty.email}`)).toEqual([
      'Chatbot: Where are\nmy reports? ',
    ])
    expect(getState().chatBot.neutralConversation.message).toBe('')
  },
  { signedInAs: 'empty' },
)
