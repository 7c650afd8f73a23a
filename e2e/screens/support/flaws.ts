import type { Page } from 'playwright-core'

const RAW_VALUE = /\bundefined\b|\bNaN\b|\bnull\b|Invalid Date|\[object |\[missing/
const RAW_TEXT = /\bapp\.\w+\.\w|\{\{|%\{/

/** All that is written on the screen or read out by a screen reader. */
const readTexts = (page: Page) =>
  page.evaluate(() => [
    ...document.body.innerText.split('\n'),
    ...[...document.querySelectorAll('[aria-label]')].map(({ ariaLabel }) => ariaLabel!),
    ...[...document.querySelectorAll('input')].flatMap((one) => [one.value, one.placeholder]),
  ])

/** Whether a text stands between the header and the tabs. */
const hasContent = (page: Page) =>
  page.evaluate(() => {
    const BAR = 64
    const texts = document.querySelectorAll('[dir=auto]:not([aria-hidden=true] *)')
    return [...texts].some((text) => {
      const { top, bottom, left, right } = text.getBoundingClientRect()
      const isInside = bottom > BAR && top < innerHeight - BAR && right > 0 && left < innerWidth
      return (
        isInside &&
        text.textContent &&
        text.checkVisibility({ opacityProperty: true, visibilityProperty: true })
      )
    })
  })

/** What no screen may show, whatever the backend has answered. */
export async function findFlaws(page: Page) {
  const flaws = (await readTexts(page)).filter(
    (text) => RAW_VALUE.test(text) || RAW_TEXT.test(text),
  )
  if (!(await hasContent(page))) flaws.push('nothing between the header and the tabs')
  if (await page.getByTestId('brokenScreen').count()) flaws.push('a screen that failed to draw')
  return flaws
}
