import { strict as assert } from 'node:assert'

import { journey } from '@e2e/support/journey'
import { Slider } from './pages/Slider'

const options = { settings: { SHOWCASE: 'slider' } }
const CURSOR = 50

journey(
  'a slider follows a finger and reports nothing before it is touched',
  async ({ page }) => {
    const feeling = new Slider(page, 'Feeling', CURSOR)
    const shows = (text: string) => page.getByText(`Feeling: ${text}`, { exact: true }).waitFor()

    await feeling.element.waitFor()
    await page.waitForTimeout(300)
    await shows('untouched')

    await feeling.touch(1)
    await shows('100')
    await feeling.touch(0)
    await shows('0')
    await feeling.drag(0.3, 0.75)
    await shows('75')
    assert.equal(await feeling.value(), '75 %')

    // Beyond the end of the line the cursor stays at the end.
    await feeling.drag(0.9, 1.4)
    await shows('100')
    // A finger beside the line moves the cursor by its way, and does not take it along.
    await feeling.drag(1.05, 0.95)
    await shows('90')
  },
  options,
)

journey(
  'a slider listens to keys as a slider of the browser does',
  async ({ page }) => {
    const feeling = new Slider(page, 'Feeling', CURSOR)
    await feeling.element.focus()
    const expected = { ArrowUp: 51, PageUp: 56, ArrowLeft: 55, End: 100, ArrowRight: 100, Home: 0 }
    for (const [key, value] of Object.entries(expected)) {
      await page.keyboard.press(key)
      await page.getByText(`Feeling: ${value}`, { exact: true }).waitFor()
    }
    assert.equal(await feeling.value(), '0 %')
  },
  options,
)

journey(
  'a disabled slider takes neither touches nor keys',
  async ({ page }) => {
    const closed = new Slider(page, 'Closed', CURSOR)
    await closed.element.scrollIntoViewIfNeeded()
    await closed.drag(0.2, 0.9)
    await closed.element.press('ArrowUp')
    await page.waitForTimeout(300)
    assert.equal(await page.getByText('Closed: untouched').count(), 1)
  },
  options,
)
