import { strict as assert } from 'node:assert'

import { journey } from '@e2e/support/journey'

journey(
  'the buttons turn a page at a time and stop at the end; content that fits has none',
  async ({ page }) => {
    const turn = async (name: string, offset: number) => {
      await page.getByTestId('long').getByRole('button', { name }).click()
      await page.waitForFunction(
        (expected) =>
          document.querySelector('[data-testid="scrollControlView"]')?.scrollTop === expected,
        offset,
      )
    }
    await turn('Scroll down', 200)
    await turn('Scroll down', 300)
    await turn('Scroll up', 100)
    assert.equal(await page.getByTestId('short').getByRole('button').count(), 0)
  },
  { settings: { SHOWCASE: 'scrollControls' } },
)
