import type { Page } from 'playwright-core'

/** What an animation takes, and a little more. */
export const ANIMATION_TIME = 600
const DRAWING_TIME = 150

/** The page or card in the middle of the screen, if more of it lies below. */
const findLongPage = (page: Page) =>
  page.evaluateHandle(() => {
    let part = document.elementFromPoint(innerWidth / 2, innerHeight / 2)
    for (; part; part = part.parentElement) {
      const below = part.scrollHeight - part.clientHeight - part.scrollTop
      if (below > 40 && /auto|scroll/.test(getComputedStyle(part).overflowY)) break
    }
    return part && { part, top: part.scrollTop }
  })

/** Takes the screen as it stands, and once more at its end if it scrolls. */
export async function photograph(page: Page, path: string) {
  await page.waitForTimeout(ANIMATION_TIME)
  await page.screenshot({ path: `${path}.png` })

  const long = await findLongPage(page)
  if (!(await long.evaluate((found) => !!found))) return
  await long.evaluate((found) => void (found!.part.scrollTop = found!.part.scrollHeight))
  await page.waitForTimeout(DRAWING_TIME)
  await page.screenshot({ path: `${path}-end.png` })
  await long.evaluate((found) => void (found!.part.scrollTop = found!.top))
}
