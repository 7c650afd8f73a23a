import { patients } from '@backend/accounts/patients'
import { Chat } from '@e2e/chatbot/pages/Chat'
import { tour } from './support/tour'

const TOPICS = {
  fatigue: ['Yes', 'Yes', 'Yes', 'Continue reading', 'Yes', 'Ok, thank you'],
  struggling: ['Fear and anxiety', 'Avoidance', 'Continue reading', 'Not now, thank you'],
  medication: ['Log symptoms', 'Log activities', 'Log temperature', 'Add appointment', 'Reporting'],
} as const
const flows = ['fatigue', 'struggling', 'medication', 'appointment'] as const

tour(
  'the chats',
  async ({ page, look }) => {
    const chat = new Chat(page)
    await look('teaser', chat.teaser())
    await chat.teaser().click()
    await look('chooser', chat.options('Learn about fatigue'))
    await chat.reply('Quit without reading')
    await chat.isLeft()

    await chat.openSavedChats()
    await look('saved', chat.saved('fatigue'))
    for (const flow of ['fatigue', 'struggling', 'medication'] as const) {
      await chat.saved(flow).click()
      await look(flow, page.getByTestId('chatbotStep'))
      for (const [place, reply] of TOPICS[flow].entries()) {
        await chat.reply(reply)
        await look(`${flow}, reply ${place + 1}`, chat.screen())
      }
      if (flow === 'struggling') {
        await chat.text('Give yourself a break').click()
        await look('tip against stress', chat.text('Two ways to take a break:'))
      }
      await chat.close()
    }
  },
  {
    stored: {
      chatBot: { chatBotsList: flows, currentFlow: 'multipleChatBots', isChatBubbleActive: true },
      saved: { chats: flows },
    },
  },
)

const news = [
  { id: 1, content: 'Your sleep has a chart of its own now.', buttonText: 'Tell me more' },
  { id: 2, content: 'What do you think of it?', type: 'Feedback' },
]

tour(
  'the news of a release',
  async ({ page, look, reach }) => {
    const chat = new Chat(page)
    await chat.openFromTeaser('We’ve updated the app!')
    await look('news', chat.options('Tell me more'))
    await chat.reply('Tell me more')
    await chat.write('The chart helps.')
    await reach('opinion sent', chat.options('Quit chat'), () => chat.reply('Send'))
    await chat.close()
    await chat.openSavedChats()
    await look('no saved chats', page.getByText('Nothing is here yet'))
  },
  {
    async prepare(control) {
      for (const { email } of [patients.demo, patients.empty]) {
        await control.send('POST', `messages/${email}`, news)
      }
    },
  },
)
