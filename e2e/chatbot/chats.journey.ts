import { strict as assert } from 'node:assert'
import type { Page } from 'playwright-core'

import { patients } from '@backend/accounts/patients'
import { signIn, signOut } from '@e2e/accounts/pages/SignInPage'
import { Home } from '@e2e/dashboard/pages/Home'
import { journey, readMessage } from '@e2e/support/journey'
import { DailyLog } from '@e2e/tracking/pages/DailyLog'
import { Symptoms } from '@e2e/tracking/pages/Symptoms'
import { Slider } from '@e2e/ui/pages/Slider'
import { Chat } from './pages/Chat'

const { email } = patients.empty

async function logFatigue(page: Page) {
  const symptoms = await new Symptoms(page).open()
  await symptoms.begin('Fatigue', 1)
  await symptoms.press('Save')
  await symptoms.button(/Fatigue Grade 1/).waitFor()
}

async function saveLowFeeling(page: Page) {
  const log = await new DailyLog(page).open()
  await log.row('FEELING').click()
  await new Slider(page, 'How are you feeling today Tom?', 50).touch(0.1)
  await page.getByRole('button', { name: 'Save and continue' }).click()
  return log
}

journey(
  'fatigue and a low feeling offer two chats; a reply is changed, and a failed question sent again',
  async ({ page, control }) => {
    const chat = new Chat(page)
    await logFatigue(page)
    const log = await saveLowFeeling(page)
    await page.getByRole('button', { name: 'Back to Daily log' }).click()
    await log.shows('FEELING', '10% in control')

    await chat.openFromTeaser('You have 2 unread conversations')
    await chat.reply('Learn about fatigue')
    for (let step = 0; step < 3; step += 1) await chat.reply('Yes')
    await chat.restsAt('Side effects - fatigue')
    await chat.reply('Continue reading')
    await chat.says('Take short rests')
    await chat.restsAt('Side effects - fatigue')
    await chat.options('No').first().click()
    await chat.text('Make sure to log it regularly.').waitFor({ state: 'detached' })
    assert.ok(await chat.showsRepliesWhole())
    await chat.reply('Not today, thank you')

    await control.fail({ path: 'user/feedback', status: 400, body: { msg: 'Try later' }, times: 1 })
    await chat.write('May I drive?')
    await chat.reply('Send')
    await page.getByRole('alert').filter({ hasText: 'Try later' }).waitFor()
    assert.equal(await chat.text(/has been passed/).count(), 0)
    await readMessage(page)
    await chat.reply('Send')
    await chat.says(/has been passed/)
    assert.deepEqual(await control.send('GET', `feedback/${email}`), ['Chatbot: May I drive?'])
    await chat.reply('Quit chat')
    await chat.teaser('you are not coping well').waitFor()

    await chat.openSavedChats()
    await chat.saved('fatigue').click()
    await chat.reply('No')
    await chat.says('Would you like me to tell you anything else')
    await chat.close()
    await chat.saved('struggling').waitFor()
  },
  { signedInAs: 'empty' },
)

journey(
  'in the US neither fatigue nor a low feeling offers a chat, and the bubble leads to support',
  async ({ page }) => {
    const chat = new Chat(page)
    await logFatigue(page)
    const log = await saveLowFeeling(page)
    await log.shows('FEELING', '10% in control')

    const home = await new Home(page).open()
    assert.equal(await chat.dot().or(chat.teaser()).count(), 0)
    await home.scrollTo(200)
    await page.waitForFunction(
      (bubble) => bubble!.getBoundingClientRect().width < 60,
      await chat.bubble().elementHandle(),
    )
    await chat.bubble().click()
    await page.getByRole('heading', { name: 'Contact support' }).waitFor()
  },
  {
    signedInAs: 'empty',
    zone: 'America/Los_Angeles',
    prepare: (control) =>
      control.changeAccount(email, { record: { email, territory: { code: 'US' } } }),
  },
)

journey(
  'a chat still waits after a restart, but the next user of the phone finds none',
  async ({ page: firstRun, control, reopen }) => {
    await logFatigue(firstRun)
    const page = await reopen()
    const chat = new Chat(page)
    await chat.openFromTeaser('You’ve just logged fatigue')
    await chat.close()
    await chat.openSavedChats()
    await chat.saved('fatigue').waitFor()

    await new Home(page).open()
    await signOut(page)
    await signIn(page, control)
    await chat.openSavedChats()
    await page.getByText('Nothing is here yet').waitFor()
  },
  { signedInAs: 'empty' },
)
