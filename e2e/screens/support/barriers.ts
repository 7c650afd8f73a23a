import axe from 'axe-core'
import type { Page } from 'playwright-core'

const GRAVE = ['serious', 'critical']
const OPTIONS: axe.RunOptions = {
  rules: {
    // The colours are given.
    'color-contrast': { enabled: false },
    // A browser's concern: on a phone, a screen reader scrolls what it reads.
    'scrollable-region-focusable': { enabled: false },
  },
  resultTypes: ['violations'],
}

/** What stands in the way of someone who uses a screen reader or a keyboard. */
export async function findBarriers(page: Page) {
  if (!(await page.evaluate(() => 'axe' in window))) await page.evaluate(axe.source)
  const violations = await page.evaluate(async (options) => {
    const checker: typeof axe = Reflect.get(window, 'axe')
    return (await checker.run(options)).violations
  }, OPTIONS)
  return violations
    .filter(({ impact }) => GRAVE.includes(impact!))
    .flatMap(({ id, nodes }) =>
      nodes.map(({ html }) => `${id}: ${html.replace(/ (class|style)="[^"]*"/g, '')}`),
    )
}
