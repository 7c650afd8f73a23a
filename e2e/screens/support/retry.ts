import type { Page } from 'playwright-core'

import type { Tour } from './tour'

/** The notice of the screen in front; Home has its own, behind the other tabs. */
export const failureOn = (page: Page) => page.getByRole('alert').filter({ hasText: "couldn't" })

/** In trouble, has the screen fetch what it could not: by its own Retry, with the trouble lifted. */
export async function retry({ page, untroubled, isTroubled }: Tour) {
  if (!isTroubled) return
  const button = page.getByRole('button', { name: 'Retry' }).filter({ visible: true })
  await untroubled(async () => {
    // A request that was only just setting out gets through too, and takes the button away.
    await button.evaluateAll((shown: HTMLElement[]) => shown.forEach((one) => one.click()))
    await button.waitFor({ state: 'detached' })
  })
}
