import { strict as assert } from 'node:assert'

import { journey } from '@e2e/support/journey'

journey(
  'a hasty second press on a button is one press, and inactive buttons take none',
  async ({ page }) => {
    const button = (name: string) => page.getByRole('button', { name, exact: true })
    await button('Continue').dblclick()
    await page.getByText('Pressed 1 times').waitFor()
    await button('Back').dblclick()
    await page.getByText('Pressed 2 times').waitFor()

    assert.equal(await button('Save').isEnabled(), false)
    assert.equal(await button('Next').isEnabled(), false)
    // These only look inactive or busy.
    await button('Submit').click()
    await button('Send').press('Enter')
    await button('Cancel').click()
    await page.getByText('Pressed 5 times').waitFor()
  },
  { settings: { SHOWCASE: 'buttons' } },
)
