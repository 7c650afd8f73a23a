import { Chat } from '@e2e/chatbot/pages/Chat'
import { CustomQuestionnaire } from '@e2e/questionnaires/pages/CustomQuestionnaire'
import { StandardQuestionnaire } from '@e2e/questionnaires/pages/StandardQuestionnaire'
import { saveSafely } from './support/forms'

const demo = { signedInAs: 'demo' } as const

saveSafely({
  'an answer to a standard questionnaire': {
    request: ['POST', '/logs'],
    options: demo,
    async fill({ page }) {
      const steps = await StandardQuestionnaire.openFromSchedule(page, 'EQ-5D')
      await steps.begin()
      await steps.option(3).click()
      const kept = page.getByRole('radio', { checked: true })
      return { save: page.getByRole('button', { name: 'Next' }), kept }
    },
  },
  'an answer to a custom questionnaire': {
    request: ['POST', 'questionnaires/answers'],
    options: demo,
    async fill({ page }) {
      const form = new CustomQuestionnaire(page)
      await form.openFromSchedule('Weekly check-in')
      await form.press('Start')
      await form.nextTo('How has your appetite been?')
      await form.option('Much less').click()
      return { save: form.button('Next'), kept: form.option('Much less', true) }
    },
  },
  'a question at the end of a chat': {
    request: ['POST', 'user/feedback'],
    options: { stored: { saved: { chats: ['appointment'] } } },
    async fill({ page }) {
      const chat = new Chat(page)
      await chat.openSavedChats()
      await chat.saved('appointment').click()
      await chat.reply('Not today, thank you')
      await chat.write('May I drive?')
      return { save: chat.options('Send'), kept: page.getByTestId('chatbotQuestionTextfield') }
    },
  },
})
