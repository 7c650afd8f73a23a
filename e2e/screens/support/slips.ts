import type { Page } from 'playwright-core'

const MAIN_BUTTON = 'rgb(80, 8, 120)'

/** What a finger presses that slips off the main button: it would cancel what was to be saved. */
export const findSlips = (page: Page) =>
  page.evaluate((color) => {
    const SLIP = 7
    return [...document.querySelectorAll('button')].flatMap((button) => {
      const { left, right, top, bottom } = button.getBoundingClientRect()
      const middle = (left + right) / 2
      const isCovered = !button.contains(document.elementFromPoint(middle, (top + bottom) / 2))
      if (isCovered || getComputedStyle(button).backgroundColor !== color) return []
      return [left - SLIP, left, middle, right, right + SLIP]
        .map((x) => document.elementFromPoint(x, bottom + SLIP)?.closest('button, a'))
        .filter((pressed) => !!pressed)
        .map((pressed) => `"${pressed.textContent}" right below "${button.textContent}"`)
    })
  }, MAIN_BUTTON)
