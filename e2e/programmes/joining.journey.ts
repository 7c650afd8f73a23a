/*
 * Follows patients into programmes by each way in that the journeys cover: a code given at
 * sign-up, invitations that are already waiting, a link, and a code typed in the settings. Page
 * objects built on one browser page do the pressing and waiting, while control arranges failures,
 * hands out sign-in codes and reads the account. The steps must keep the order of the screens,
 * because a wait often proves that the step before it led to the right place. Checks that
 * something is absent come after such a wait, since count() looks once and does not wait.
 */
import { strict as assert } from 'node:assert'

import { patients } from '@backend/accounts/patients'
import { inviteCodes } from '@backend/programmes/programmeRoutes'
import { programmes } from '@backend/programmes/programmes'
import { ann, NewcomerPages } from '@e2e/accounts/pages/NewcomerPages'
import { confirmCode, requestCode, SignInPage, signOut } from '@e2e/accounts/pages/SignInPage'
import { Tour } from '@e2e/dashboard/pages/Tour'
import { Phone } from '@e2e/notifications/pages/Phone'
import { SettingsPage } from '@e2e/settings/pages/SettingsPage'
import { holdRequests } from '@e2e/support/holdRequests'
import { journey, readMessage } from '@e2e/support/journey'
import { invitedTo } from './invitations'
import { Programmes } from './pages/Programmes'

const { steadySteps, livingWell, wellbeing } = programmes

journey(
  'an invited patient signs up, consents, gives the diagnosis and finds the programme on Home',
  async ({ page: first, control, reopen }) => {
    const newcomer = new NewcomerPages(first)
    await newcomer.skipPages()
    await newcomer.button(/Received an invite code/).click()
    await new Programmes(first).enterCode(steadySteps.code)
    await newcomer.button('Next').click()
    await newcomer.createAccount()
    await newcomer.confirmPhone(control)
    await new Programmes(first).confirmation().waitFor()

    // Closing the app is no way around the question.
    const page = await reopen()
    // Page objects stay bound to the page they were built on, so everything after the reopening
    // needs new ones, and those on "first" are done with.
    const pages = new Programmes(page)
    await pages.confirmation().waitFor()
    assert.ok(await pages.button('Participate').isDisabled())
    await pages.participate()

    await pages.text('Add your cancer type(s)').waitFor()
    await new SettingsPage(page).choose(/^(Gender|Sex)/, 'Female')
    await new NewcomerPages(page).giveDiagnosis()
    await new Tour(page).press('Close')
    await page.getByTestId('HomeTab').click()

    await pages.card(steadySteps).getByText("17 Jun'26 – 09 Sep'26").waitFor()
    await pages.button(/2 symptoms requested to monitor/).click()
    await pages.button('Headache').click()
    // and() demands that one element meets both conditions, so this waits until the Track tab is
    // the selected one, not merely present.
    await page.getByTestId('TrackTab').and(page.locator('[aria-selected="true"]')).waitFor()
    await pages
      .text(/headache/i)
      .first()
      .waitFor()
    // If the record has no projects, the left side becomes undefined and the comparison fails,
    // instead of a TypeError ending the journey.
    const { record } = await control.account(ann.keptEmail)
    assert.equal(record.projects?.[0].status, 'Consented')
  },
  { isNewcomer: true },
)

journey(
  'of two invitations one is joined and one declined, and a link brings a third',
  async ({ page, control }) => {
    const pages = new Programmes(page)
    const settings = new SettingsPage(page)
    // Steady Steps was sent first, so its invitation is the one to expect first. Closing it only
    // puts it off: "Join now" brings it back.
    await pages.invitation(steadySteps).waitFor()
    await pages.putOffInvitation()
    await pages.button('Join now').click()
    await pages.readConsentOf(steadySteps)
    await pages.participate()

    // The second invitation follows by itself once the first is answered. Its box must start
    // unticked, or the consent to Steady Steps would count for Living well.
    await pages.readConsentOf(livingWell)
    assert.equal(await pages.confirmation().isChecked(), false)
    await pages.decline()
    await pages.card(steadySteps).waitFor()
    await page.getByTestId('PendingProgramCard').waitFor({ state: 'detached' })

    await settings.open(steadySteps.name)
    await pages.details().getByText("is 17 Jun'26 – 09 Sep'26").waitFor()
    await pages.details().getByText('(0/1)').waitFor()
    await pages.button('View consent message').click()
    await pages.text(/whether gentle movement eases tiredness/).waitFor()
    await settings.back()
    await pages.details().getByRole('button', { name: 'Read more', exact: true }).click()
    await page.getByTestId('projectArticlesList').getByText('A slow start to the morning').click()
    await page.getByRole('heading', { name: 'A slow start to the morning' }).last().waitFor()
    // Three steps back undo three steps in: from the article to the list of articles, to the
    // programme's details, to the settings list.
    await settings.back()
    await settings.back()
    await settings.back()
    await settings.isAtList()
    // The list must be on screen first, as a count of 0 would also be met by a page that has not
    // loaded.
    assert.equal(await pages.button(livingWell.name).count(), 0)

    await new Phone(page).openLink(`https://links.example.org/invite?code=${wellbeing.code}`)
    await pages.readConsentOf(wellbeing)
    await pages.participate()
    await pages.details().getByText("is from 17 Jun'26").waitFor()
    await page.keyboard.press('Escape')
    await settings.isAtList()
    await page.getByTestId('ArticlesTab').click()
    await pages.button(wellbeing.name).waitFor()

    const { record } = await control.account(patients.empty.email)
    assert.deepEqual(
      record.projects?.map(({ name, status }) => `${name}: ${status}`),
      ['Steady Steps: Consented', 'Living well: Consent declined', 'Wellbeing Study: Consented'],
    )
  },
  { signedInAs: 'empty', prepare: invitedTo(steadySteps, livingWell) },
)

journey(
  'on a slow line, who presses Participate again joins all the same and is told of no fault',
  async ({ page }) => {
    const pages = new Programmes(page)
    await pages.readConsentOf(steadySteps)
    // The hold must be in place before "Participate" is pressed, so that the first request is
    // still pending at the second press.
    const release = await holdRequests(page, /manage-consent/)

    await pages.participate()
    await page.clock.fastForward(1000)
    // force skips Playwright's checks that the button is enabled and uncovered, so the second
    // press is made whatever state the first one left it in.
    await pages.button('Participate').click({ force: true })
    release()
    await pages.details().waitFor()
    assert.equal(await page.getByRole('alert').count(), 0)
  },
  { signedInAs: 'empty', prepare: invitedTo(steadySteps) },
)

journey(
  'a new code is said to be sent only once it is, and the next user sees no programme of the last',
  async ({ page, control }) => {
    const pages = new Programmes(page)
    await pages.card(wellbeing).waitFor()
    await new SettingsPage(page).open('Enter invite code')
    await pages.enterCode(inviteCodes.expired)
    await pages.button('Request new code').click()
    const email = page.getByRole('dialog').getByLabel('Email')
    await email.fill(patients.demo.email)
    const body = { msg: 'No letter could be sent' }
    // The failure is set for one request: the first press gets the 500 and its message, the later
    // press goes through and may say "New code sent".
    await control.fail({ path: 'onboarding-code/request', status: 500, body, times: 1 })
    await pages.button('Request new code').click()
    await pages.text(body.msg).waitFor()
    assert.equal(await pages.text('New code sent').count(), 0)
    assert.equal(await email.inputValue(), patients.demo.email)
    await readMessage(page)
    await pages.button('Request new code').click()
    await pages.text('New code sent').waitFor()
    await pages.button('Return').click()
    await page.getByRole('dialog').waitFor({ state: 'detached' })

    await pages.enterCode(steadySteps.code)
    await pages.invitation(steadySteps).waitFor()
    await pages.putOffInvitation()
    await page.getByTestId('HomeTab').click()
    // The demo patient now has a joined programme and a pending invitation on Home, so there is
    // something that could wrongly remain for the next user.
    await page.getByTestId('PendingProgramCard').waitFor()
    await signOut(page)

    await new SignInPage(page).submit(patients.empty.email, patients.empty.password)
    await requestCode(page)
    // Listening starts before the code is confirmed and is awaited only afterwards. Started later,
    // it could miss a quick response and wait in vain.
    const invitations = page.waitForResponse(/unconsented-projects/)
    await confirmCode(page, await control.code(patients.empty.email))
    await page.getByTestId('homeScreenContainer').waitFor()
    // Until this reply is in, the absence checked below could just mean that nothing has loaded
    // yet.
    await invitations
    await readMessage(page)
    assert.equal(await page.getByText(/Steady Steps|Wellbeing Study|symptoms requested/).count(), 0)
  },
  { signedInAs: 'demo' },
)
