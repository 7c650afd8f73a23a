import { strict as assert } from 'node:assert'

import { demo, signIn, SignInPage } from '@e2e/accounts/pages/SignInPage'
import { journey, readMessage } from '@e2e/support/journey'

journey(
  'a screen that breaks leaves the others usable, and is reported',
  async ({ page, control }) => {
    const { email, phoneNumber } = demo.record
    const sendNumber = (sent: unknown) =>
      control.changeAccount(email, { record: { ...demo.record, phoneNumber: sent as string } })

    // The screen of the one-time code expects a text.
    await sendNumber(447700900123)
    await new SignInPage(page).submit(email, demo.password)
    await page.getByText('Sorry, there was an error').waitFor()
    await readMessage(page)

    await sendNumber(phoneNumber)
    await page.getByRole('button', { name: 'Back' }).click()
    await signIn(page, control)
    assert.ok((await control.told()).reports.length > 0)
  },
  { withMistake: true },
)
