import { strict as assert } from 'node:assert'

import { typedTexts } from '@/ui/showcase/typedTexts'
import { journey } from '@e2e/support/journey'

const settings = { SHOWCASE: 'texts', TEXT_SCALE: '1.5' }
const narrow = { width: 320, height: 812 }

journey(
  'texts that people typed stand as they are, and stay on a narrow screen in large letters',
  async ({ page }) => {
    await page.getByText('Overdue by 3 days').waitFor()
    for (const typed of typedTexts) {
      const text = page.getByText(typed, { exact: true }).last()
      assert.equal(await text.textContent(), typed)
      const { x, width } = (await text.boundingBox()) ?? assert.fail(`hidden: ${typed}`)
      assert(x >= 0 && x + width <= narrow.width, `off the screen: ${typed}`)
      assert(await text.evaluate(({ scrollWidth, clientWidth }) => scrollWidth <= clientWidth))
    }
  },
  { settings, viewport: narrow },
)

journey(
  'a phone in American English reads American texts',
  async ({ page }) => {
    await page.getByText('Your program materials').waitFor()
  },
  { settings, locale: 'en-US' },
)
