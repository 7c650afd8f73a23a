import { strict as assert } from 'node:assert'

import { journey, readMessage } from '@e2e/support/journey'

journey(
  'a box is ticked by its text and by the space bar, unless it is disabled',
  async ({ page }) => {
    const news = page.getByRole('checkbox', { name: 'Get personalised health reports' })
    await page.getByText('Get personalised health reports').click()
    await page.getByTestId('news-tick').waitFor()
    await readMessage(page)
    await news.press('Space')
    await page.getByTestId('news-tick').waitFor({ state: 'detached' })

    const disabled = page.getByRole('checkbox', { name: 'Takes no press' })
    assert.equal(await disabled.isEnabled(), false)
  },
  { settings: { SHOWCASE: 'checkBoxes' } },
)
