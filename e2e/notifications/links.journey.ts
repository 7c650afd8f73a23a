/*
 * Checks where links and pushes lead, at a start of the app and while it runs. At a start the link
 * travels in the address that reopen loads; later ones are sent through Phone. The selected tab
 * tells where a signed-in person ended up, and the invite screen does so for one who is signed
 * out.
 */
import { strict as assert } from 'node:assert'
import type { Page } from 'playwright-core'

import { inviteCodes } from '@backend/programmes/programmeRoutes'
import { SignInPage } from '@e2e/accounts/pages/SignInPage'
import { journey } from '@e2e/support/journey'
import { Phone } from './pages/Phone'

const standsOn = (page: Page, tab: string) =>
  page.getByTestId(`${tab}Tab`).and(page.locator('[aria-selected="true"]')).waitFor()

journey(
  'links of earlier schemes and pushes open their tabs, and malformed ones nothing',
  async ({ page: first, context, reopen }) => {
    await standsOn(first, 'Home')
    const page = await reopen('?link=torvanel://mycare')
    const phone = new Phone(page)
    await standsOn(page, 'Schedule')
    await phone.openLink('dorrowbank://log')
    await standsOn(page, 'Track')

    for (const path of ['', 'constructor', 'content/..', 'article', '%E0%A4%A', 'kelbrin']) {
      await phone.openLink(`ostiva://${path}`)
    }
    // Were this run, the page would be emptied and the check of the tab would fail.
    await phone.openLink('javascript:document.body.remove()')
    for (const data of [null, 'text', { deep_link: 7 }, { web_link: 'file:///etc/passwd' }]) {
      await phone.clickPush(data)
    }
    // Track was open already, so without a pause the check could pass before a wrong link had
    // shown its effect.
    await page.waitForTimeout(500)
    await standsOn(page, 'Track')
    assert.equal(context.pages().length, 1)

    await phone.clickPush({ deep_link: 'https://links.example.org/a1?$deeplink_path=reports' })
    await standsOn(page, 'Reports')
  },
  { signedInAs: 'empty', withMistake: true },
)

journey('signed out, only an invite link leads anywhere', async ({ page: first, reopen }) => {
  await new SignInPage(first).continue().waitFor()
  const invite = (code: string) => `https://links.example.org/invite?from=sms&code=${code}`
  // Encoded, since the invite's own & would otherwise cut off its code.
  const page = await reopen(`?link=${encodeURIComponent(invite(inviteCodes.expired))}`)
  const screen = page.getByTestId('InviteCodeScreen')
  assert.equal(await screen.getByRole('textbox').inputValue(), inviteCodes.expired)

  // This must lead nowhere: the next steps still need the invite screen.
  await new Phone(page).openLink('ostiva://mycare')
  await new Phone(page).openLink(invite(inviteCodes.valid))
  await screen.getByTestId(/EnterCode/).click()
  await page.getByText('Living well').first().waitFor()
})
