import { strict as assert } from 'node:assert'

import { journey } from './journey'
import { NewcomerPages } from './pages/NewcomerPages'
import { SignInPage } from './pages/SignInPage'

journey(
  'a connection that breaks after the first screen holds the later ones up only while it lasts',
  async ({ context, reopen }) => {
    // While the clock stands, the app does not get to fetch ahead.
    await context.clock.pauseAt(Date.now() + 60_000)
    const page = await reopen()
    const pages = new NewcomerPages(page)
    await pages.button('Create account').waitFor()
    await context.setOffline(true)
    await context.clock.resume()

    await pages.skipPages()
    await page.getByRole('progressbar', { name: 'Loading' }).waitFor()

    await context.setOffline(false)
    await pages.button(/Don't have a code/).waitFor()
  },
  { isNewcomer: true },
)

journey(
  'a build for the public shows its state to no inspector',
  async ({ context, reopen }) => {
    await context.addInitScript(`
      globalThis.__REDUX_DEVTOOLS_EXTENSION_COMPOSE__ = () => {
        globalThis.isInspected = true
        return (enhancer) => enhancer
      }`)
    const page = await reopen()
    await new SignInPage(page).continue().waitFor()
    assert.equal(await page.evaluate('globalThis.isInspected'), undefined)
  },
  { settings: { ENVIRONMENT: 'PRODUCTION' }, withAnalytics: true },
)
