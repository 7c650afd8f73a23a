import { strict as assert } from 'node:assert'

import { SignInPage } from '@e2e/accounts/pages/SignInPage'
import { evaluatedOn, watchModules } from '@e2e/support/evaluated'
import { journey } from '@e2e/support/journey'
import type { JourneyOptions } from '@e2e/support/journey'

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

const starts: { who: string; options: JourneyOptions; sign: string; screens: string[] }[] = [
  {
    who: 'a newcomer',
    options: { isNewcomer: true },
    sign: 'navigateToSignInButton',
    screens: ['Greeting'],
  },
  {
    who: 'a patient',
    options: { signedInAs: 'demo' },
    sign: 'homeScreen',
    screens: ['Dashboard', 'ScreenLoading'],
  },
]

for (const { who, options, sign, screens } of starts) {
  journey(
    `the start of ${who} runs the code of no screen but the first`,
    async ({ context, reopen }) => {
      await watchModules(context)
      const page = await reopen()
      await page.getByTestId(sign).waitFor()
      await page.waitForLoadState('networkidle')
      assert.deepEqual((await evaluatedOn(page)).screens, screens)
    },
    options,
  )
}
