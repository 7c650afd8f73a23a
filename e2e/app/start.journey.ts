import { strict as assert } from 'node:assert'

import { SignInPage } from '@e2e/accounts/pages/SignInPage'
import { journey } from '@e2e/support/journey'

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
