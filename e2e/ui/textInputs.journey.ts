import { strict as assert } from 'node:assert'

import { journey } from '@e2e/support/journey'

const settings = { SHOWCASE: 'textInputs' }

journey(
  'a text field keeps to what may be typed, and shows a password on request',
  async ({ page }) => {
    const name = page.getByLabel('First Name')
    await name.pressSequentially('Zoë #123')
    assert.equal(await name.inputValue(), 'Zo 1')

    const date = page.getByLabel('Date')
    await date.pressSequentially('3x112')
    assert.equal(await date.inputValue(), '31/12')
    await date.press('Backspace')
    await date.press('Backspace')
    assert.equal(await date.inputValue(), '31')

    const password = page.getByLabel('Password', { exact: true })
    assert.equal(await password.getAttribute('type'), 'password')
    await page.getByRole('button', { name: 'Show password' }).click()
    assert.notEqual(await password.getAttribute('type'), 'password')
  },
  { settings },
)

journey(
  'a field takes a press beside its text, and is one stop of the Tab key',
  async ({ page }) => {
    const focused = () => page.evaluate(() => document.activeElement?.getAttribute('aria-label'))
    const { x, y } = (await page.getByLabel('First Name').boundingBox())!
    await page.mouse.click(x - 8, y - 4)
    assert.equal(await focused(), 'First Name')
    await page.keyboard.press('Tab')
    assert.equal(await focused(), 'Password')
  },
  { settings },
)

journey(
  'a field for notes grows with its text, up to its largest height, and shrinks again',
  async ({ page }) => {
    const notes = page.getByLabel('Notes')
    const below = page.getByLabel('Red border')
    const before = (await below.boundingBox())!.y
    const isAt = async (y: number) =>
      page.waitForFunction(
        ([element, expected]) => element!.getBoundingClientRect().y === expected,
        [await below.elementHandle(), y] as const,
      )
    await notes.fill('Slept badly\n'.repeat(100))
    await isAt(before + 200)
    await notes.fill('Slept badly')
    await isAt(before)
  },
  { settings },
)
