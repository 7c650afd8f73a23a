import { strict as assert } from 'node:assert'

import { NewcomerPages } from '@e2e/accounts/pages/NewcomerPages'
import { journey } from '@e2e/support/journey'
import { eventsOf, waitForTold } from '@e2e/support/told'
import { Tour } from './pages/Tour'

const atFirstStep = { tutorial: { isTutorialActive: true, currentStep: 0 } }

journey(
  'a new patient is shown around after the diagnosis, and not again after a restart',
  async ({ page, control, reopen }) => {
    const pages = new NewcomerPages(page)
    await pages.skipPages()
    await pages.chooseRoleAndCountry(/^Patient/, 'UK/Ireland')
    await pages.createAccount()
    await pages.confirmPhone(control)
    await pages.giveDiagnosis()
    await new Tour(page).walk()

    const later = await reopen()
    await later.getByTestId('ScheduleTab').click()
    await later.getByTestId('AddScheduleItemButton').waitFor()
    assert.equal(await new Tour(later).message().count(), 0)
  },
  { isNewcomer: true },
)

journey(
  'all five coach marks fit a small phone with large text',
  async ({ page }) => {
    await page.getByTestId('ScheduleTab').click()
    await new Tour(page).walk()
  },
  {
    signedInAs: 'empty',
    stored: atFirstStep,
    viewport: { width: 320, height: 568 },
    settings: { TEXT_SCALE: '1.5' },
  },
)

journey(
  'the tour goes a step back and is closed, and each step seen is reported once',
  async (walk) => {
    const { page } = walk
    const tour = new Tour(page)
    await page.getByTestId('ScheduleTab').click()
    await tour.shows(1, 'Schedule')
    await tour.press('Next')
    await tour.shows(2, 'Track')

    // The message stays at its tab, and a press on it is no press on that tab.
    await page.getByTestId('ReportsTab').click()
    await tour.message().getByText('Log how you feel').click()
    await tour.shows(2, 'Reports')

    await tour.press('Previous')
    await tour.shows(1, 'Schedule')
    await tour.press('Close')
    await tour.message().waitFor({ state: 'detached' })

    const told = await waitForTold(
      walk,
      (heard) => eventsOf(heard, 'dismissedOnboardingTutorial').length > 0,
    )
    const seen = eventsOf(told, 'sawTutorialStep').map(({ Step }) => Step)
    assert.deepEqual(seen, [0, 1, 0])
    assert.equal(eventsOf(told, 'openedOnboardingTutorial')[0].step, 1)
  },
  { signedInAs: 'empty', stored: atFirstStep, withAnalytics: true },
)
