import type { Page } from 'playwright-core'

import { journey } from '@e2e/support/journey'

const STRIP = 'docs/screenshots.jpg'
const TABS = ['Home', 'Schedule', 'Track', 'Reports', 'Articles']
const DRAWING_TIME = 3000

async function photograph(page: Page, tab: string) {
  await page.getByTestId(`${tab}Tab`).click()
  await page.waitForTimeout(DRAWING_TIME)
  const picture = (await page.screenshot()).toString('base64')
  return `<img src="data:image/png;base64,${picture}" style="border-radius: 24px">`
}

journey(
  "the demo patient's five tabs, side by side for the README",
  async ({ page, context }) => {
    const pictures = []
    for (const tab of TABS) pictures.push(await photograph(page, tab))

    const strip = await context.newPage()
    await strip.setContent(
      `<main style="display: flex; gap: 24px; padding: 24px; width: max-content; background: #e9dfe6">${pictures.join('')}</main>`,
    )
    await strip.locator('main').screenshot({ path: STRIP, quality: 85 })
  },
  { signedInAs: 'demo' },
)
