import { strict as assert } from 'node:assert'

import { journey, readMessage } from '@e2e/support/journey'

journey(
  'a switch is turned by its text and by the space bar, unless it is disabled',
  async ({ page }) => {
    const reminder = (checked: boolean) => page.getByRole('switch', { name: 'Remind me', checked })
    await page.getByText('Remind me').click()
    await readMessage(page)
    await reminder(true).press('Space')
    await reminder(false).waitFor()

    assert.equal(await page.getByRole('switch', { name: 'Takes no press' }).isEnabled(), false)
  },
  { settings: { SHOWCASE: 'switches' } },
)
