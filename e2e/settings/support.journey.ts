import { strict as assert } from 'node:assert'

import { patients } from '@backend/accounts/patients'
import { signIn } from '@e2e/accounts/pages/SignInPage'
import { journey, readMessage } from '@e2e/support/journey'
import { SettingsPage } from './pages/SettingsPage'

journey(
  'a message to support outlasts a failure, arrives once, and no draft is left for the next user',
  async ({ page, control }) => {
    const text = 'How do I add my clinic?'
    const settings = new SettingsPage(page)
    const message = settings.field('Type your message here')
    await settings.openFromMenu('Contact support')
    await message.fill(text)

    await control.fail({ path: 'user/feedback', status: 400, body: { msg: 'Try later' }, times: 1 })
    await settings.button('Send').click()
    await page.getByRole('alert').filter({ hasText: 'Try later' }).waitFor()
    await readMessage(page)
    assert.equal(await message.inputValue(), text)
    assert.equal(await page.getByText('Message sent').count(), 0)

    await settings.button('Send').click()
    await settings.button('Finish').click()
    assert.equal(await message.inputValue(), '')
    assert.deepEqual(await control.send('GET', `feedback/${patients.empty.email}`), [text])

    await page.getByText('Message sent').waitFor({ state: 'detached' })
    await message.fill('Something private')
    await settings.back()
    await settings.openFromMenu('Sign out')
    await signIn(page, control)
    await settings.openFromMenu('Contact support')
    assert.equal(await message.inputValue(), '')
  },
  { signedInAs: 'empty' },
)
