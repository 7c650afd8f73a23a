import { strict as assert } from 'node:assert'

import { ann } from '@e2e/accounts/pages/NewcomerPages'
import { Library } from '@e2e/articles/pages/Library'
import { Chat } from '@e2e/chatbot/pages/Chat'
import { StandardQuestionnaire } from '@e2e/questionnaires/pages/StandardQuestionnaire'
import { storedAnswers } from '@e2e/questionnaires/storedAnswers'
import type { Journey } from '@e2e/support/journey'
import { story } from './story'

/** The programme asks each new member for it. */
export async function answerQuestionnaire({ page, control }: Journey) {
  const questionnaire = await StandardQuestionnaire.openFromSchedule(page, 'EQ-5D')
  await questionnaire.begin()
  const answers = [1, 2, 3, 2, 1]
  for (const [index, value] of answers.entries()) {
    await questionnaire.answer(`${index + 1}/6`, value)
  }
  await questionnaire.shows('You will see a scale from 0 to 100.')
  await questionnaire.press('Next')
  const health = await questionnaire.touchScale()
  await questionnaire.press('Submit')
  await page.getByTestId('scheduledQue-EQ5D-status_true').waitFor()

  const { logs } = await storedAnswers(control, ann.keptEmail)
  assert.deepEqual(
    logs.map(({ data }) => data.value),
    [...answers, `0.${health}`],
  )
}

export async function chatAboutApp({ page, control }: Journey) {
  const chat = new Chat(page)
  await chat.openFromTeaser('You have 2 unread conversations')
  await chat.reply('Learn about appointments')
  await chat.reply('Reporting')
  await chat.says('Reports make it easier')
  await chat.reply('Not today, thank you')
  await chat.write(story.question)
  await chat.reply('Send')
  await chat.says(/has been passed/)
  await chat.reply('Quit chat')
  await chat.isLeft()
  assert.deepEqual(await control.send('GET', `feedback/${ann.keptEmail}`), [
    `Chatbot: ${story.question}`,
  ])
}

export async function readArticle({ page }: Journey) {
  const library = new Library(page)
  await library.open()
  await library.card(story.article).click()
  await page.getByTestId('SaveArticle').click()
  await page.getByText('Article added to favourites').waitFor()
  await page.getByTestId('backButtonWithBackground').click()
  await library.heart(story.article, true).waitFor()
}

/** It is asked for at the first success after the app's fifth opening. */
export const putOffRating = ({ page }: Journey) =>
  page.getByTestId('inAppReview_ModalCloseButton').click()
