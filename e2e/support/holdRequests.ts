import type { Page } from 'playwright-core'

/** Keeps the requests to an address from the backend until the function that it gives is called. */
export async function holdRequests(page: Page, address: string | RegExp) {
  let release = () => {}
  const isReleased = new Promise<void>((resolve) => (release = resolve))
  await page.route(address, (route) => isReleased.then(() => route.continue()))
  return release
}
