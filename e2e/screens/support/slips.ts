import type { Page } from 'playwright-core'

const MAIN_BUTTON = 'rgb(80, 8, 120)'

/** What a finger presses that slips a little off the main button: it would cancel what was to be saved. */
export const findSlips = (page: Page) =>
  page.evaluate((color) => {
    const SLIP = 7
    const pressedAt = (x: number, y: number) =>
      document.elementFromPoint(x, y)?.closest('button, a, [role=button], [role=link]')

    return [...document.querySelectorAll('button')].flatMap((button) => {
      const { left, right, top, bottom } = button.getBoundingClientRect()
      const middle = (left + right) / 2
      const isMain = getComputedStyle(button).backgroundColor === color
      if (!isMain || pressedAt(middle, (top + bottom) / 2) !== button) return []
      return [left - SLIP, left, middle, right, right + SLIP]
        .map((x) => pressedAt(x, bottom + SLIP))
        .filter((pressed) => !!pressed)
        .map((pressed) => `"${pressed.textContent}" right below "${button.textContent}"`)
    })
  }, MAIN_BUTTON)
