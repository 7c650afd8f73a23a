import { strict as assert } from 'node:assert'

import { Wizard } from '@e2e/medicationSetup/pages/Wizard'
import { DailySchedule } from '@e2e/schedule/pages/DailySchedule'
import { ManageSchedule } from '@e2e/schedule/pages/ManageSchedule'
import { journey } from '@e2e/support/journey'
import { eventsOf, waitForTold } from '@e2e/support/told'
import { DailyLog } from '@e2e/tracking/pages/DailyLog'
import { Slider } from '@e2e/ui/pages/Slider'
import { Chat } from './pages/Chat'

const smallPhone = { width: 320, height: 568 }

journey(
  'a low feeling brings the chat about emotions, which is read in any order and left',
  async (walk) => {
    const { page } = walk
    const log = await new DailyLog(page).open()
    await log.row('FEELING').click()
    await new Slider(page, 'How are you feeling today Tom?', 50).touch(0.2)
    await page.getByRole('button', { name: 'Save and continue' }).click()
    await page.getByRole('button', { name: 'Back to Daily log' }).click()

    const chat = new Chat(page)
    await chat.openFromTeaser('Do you need any support?')
    await chat.reply('Fear and anxiety')
    await chat.text('Give yourself a break').click()
    await chat.says('Two ways to take a break:')
    await chat.options('Guilt').first().dblclick()
    await chat.says('blame themselves')
    await chat.reply('Guilt')
    await chat.text('blame themselves').nth(1).waitFor()
    await chat.reply('Not now, thank you')
    await chat.reply('No')
    await chat.isLeft()
    assert.equal(await chat.dot().count(), 0)

    const told = await waitForTold(
      walk,
      (heard) => eventsOf(heard, 'stayedOnStrugglingFlow').length > 0,
    )
    assert.deepEqual(
      told.events.map(({ event }) => event).filter((name) => name.startsWith('openedChatbot')),
      ['Struggling', 'FearAnxiety', 'Guilt', 'Guilt'].map((name) => `openedChatbot${name}`),
    )
  },
  { signedInAs: 'empty', withAnalytics: true },
)

journey(
  'the first medication brings the tour, in which a small phone shows what is to be read next',
  async ({ page, control }) => {
    await DailySchedule.open(page)
    const wizard = new Wizard(page)
    await wizard.begin('Dexamethasone', '2')
    await wizard.takeRegularly('Daily / multiple times a day')
    await wizard.remindAt('11:00')
    await wizard.finish()

    const chat = new Chat(page)
    await control.fail({ path: 'user/statistics', delay: 1500 })
    await chat.openFromTeaser('your first medication')
    await chat.says(/The app has helped \d+ other/)
    await chat.restsAt('Well done')
    await chat.reply('Log temperature')
    await chat.restsAt('Logging your temperature')
    await chat.close()
    assert.equal(await chat.dot().count(), 0)
  },
  { signedInAs: 'empty', viewport: smallPhone, settings: { TEXT_SCALE: '1.5' } },
)

journey(
  'the first appointment brings the tour without its greeting, and it ends with a question',
  async ({ page }) => {
    const manage = await ManageSchedule.open(page)
    await manage.press('Add appointment')
    await manage.chooseType('Blood test')
    await manage.press('Add and continue')

    const chat = new Chat(page)
    await chat.openFromTeaser('your first appointment')
    await chat.says('then the plus button')
    assert.equal(await chat.text('Well done').count(), 0)
    await chat.reply('Reporting')
    await chat.says('Reports make it easier')
    await chat.reply('Not today, thank you')
    await chat.write('Can my partner see my appointments?')
    await chat.reply('Send')
    await chat.reply('Quit chat')
    await chat.isLeft()
  },
  { signedInAs: 'empty' },
)
