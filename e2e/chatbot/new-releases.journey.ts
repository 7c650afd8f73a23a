import { strict as assert } from 'node:assert'
import type { Locator } from 'playwright-core'

import type { NewReleaseMessage } from '@/chatbot/newReleases/types'
import { patients } from '@backend/accounts/patients'
import { journey, readMessage } from '@e2e/support/journey'
import { Chat } from './pages/Chat'

const { email } = patients.empty

const news: NewReleaseMessage[] = [
  { id: 1, content: 'Your sleep has a chart of its own now.' },
  { id: 2, content: 'You will find it in Reports.' },
  { id: 3, content: 'Would you like to hear more?', buttonText: 'Tell me more' },
  { id: 'opinion', content: 'What do you think of it?', type: 'Feedback' },
]

const hasFadedIn = async (text: Locator) =>
  text
    .page()
    .waitForFunction(
      (element) => getComputedStyle(element!.closest('[style*="opacity"]')!).opacity === '1',
      await text.elementHandle(),
    )

journey(
  'the news of a release is revealed group by group, and does not return after a restart',
  async ({ page, context, reopen }) => {
    const chat = new Chat(page)
    await chat.openFromTeaser('We’ve updated the app!')
    await hasFadedIn(chat.text('Would you like to hear more?'))
    assert.equal(await chat.text('What do you think of it?').count(), 0)

    await chat.reply('Tell me more')
    await hasFadedIn(chat.text('What do you think of it?'))
    assert.equal(await chat.options('Tell me more').isEnabled(), false)
    assert.equal(await chat.text('anything else').count(), 0)
    await chat.write('The chart helps.')
    await chat.reply('Send')
    const lastMarked = page.waitForResponse(/messages\/opinion\/read$/)
    await chat.reply('Quit chat')
    await chat.isLeft()
    await lastMarked

    const answered = context.waitForEvent('response', (answer) => answer.url().endsWith('messages'))
    const later = await reopen()
    await answered
    await later.getByTestId('HomeTab').waitFor()
    await readMessage(later)
    assert.equal(await new Chat(later).dot().count(), 0)
  },
  { signedInAs: 'empty', prepare: (control) => control.send('POST', `messages/${email}`, news) },
)
