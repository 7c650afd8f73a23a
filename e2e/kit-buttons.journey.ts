/*
 * Double-clicks Continue in the button showcase and expects the page to count one press, with Save
 * still not enabled.
 */
import { strict as assert } from 'node:assert'

import { journey } from './journey'

journey(
  'a hasty second press on a button is one press',
  async ({ page }) => {
    await page.getByRole('button', { name: 'Continue' }).dblclick()
    await page.getByText('Pressed 1 times').waitFor()
    assert.equal(await page.getByRole('button', { name: 'Save' }).isEnabled(), false)
  },
  { settings: { SHOWCASE: 'buttons' } },
)
