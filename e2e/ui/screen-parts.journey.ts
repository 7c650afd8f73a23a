import { strict as assert } from 'node:assert'

import { journey } from '@e2e/support/journey'

journey(
  'the search field offers a plus while it is empty and a way to clear it once it is not',
  async ({ page }) => {
    const field = page.getByRole('searchbox', { name: 'Search symptoms' })
    const add = page.getByRole('button', { name: 'Add' })
    const clear = page.getByRole('button', { name: 'Clear search' })

    await add.click()
    await page.getByText('Suggest a symptom').waitFor()

    await field.pressSequentially('{{pain}} <b>')
    assert.equal(await add.count(), 0)
    await field.press('Enter')
    await page.getByText('Search for {{pain}} <b>', { exact: true }).waitFor()

    await clear.first().click()
    assert.equal(await field.inputValue(), '')
    assert.equal(await clear.count(), 0)
    await add.waitFor()
  },
  { settings: { SHOWCASE: 'screenParts' } },
)

journey(
  'the magnifier takes the focus into the search field and out again',
  async ({ page }) => {
    const field = page.getByRole('searchbox', { name: 'Search symptoms' })
    const isFocused = () => field.evaluate((element) => element === document.activeElement)
    const { x, y, height } = (await field.boundingBox()) ?? assert.fail('no field')
    const pressMagnifier = () => page.mouse.click(x - 12, y + height / 2)

    await pressMagnifier()
    assert.equal(await isFocused(), true)
    await pressMagnifier()
    assert.equal(await isFocused(), false)
  },
  { settings: { SHOWCASE: 'screenParts' } },
)

journey(
  '"Done" rides on the open keyboard and closes it',
  async ({ page }) => {
    const done = page.getByRole('button', { name: 'Done' })
    const field = page.getByRole('searchbox', { name: 'Search symptoms' })
    // A desktop browser has no keyboard on the screen: the part that is seen shrinks as if it had.
    const openKeyboard = (height: number) =>
      page.evaluate((covered) => {
        const seen = window.visualViewport as VisualViewport
        Object.defineProperty(seen, 'height', {
          value: window.innerHeight - covered,
          configurable: true,
        })
        seen.dispatchEvent(new Event('resize'))
      }, height)

    await field.click()
    assert.equal(await done.count(), 0)
    await openKeyboard(300)
    await done.waitFor()
    await page.waitForFunction(() => {
      const button = [...document.querySelectorAll('button')].find(
        (each) => each.textContent === 'Done',
      )
      return (
        button && Math.abs(window.innerHeight - button.getBoundingClientRect().bottom - 310) < 30
      )
    })

    await done.click()
    assert.equal(await field.evaluate((element) => element === document.activeElement), false)
    await openKeyboard(0)
    await done.waitFor({ state: 'detached' })
  },
  { settings: { SHOWCASE: 'screenParts' } },
)
