import { journey, readMessage } from '@e2e/support/journey'
import { NewcomerPages } from './pages/NewcomerPages'

journey(
  'the list of countries closes by its button and by a press above it, and finds a country by what people call it',
  async ({ page }) => {
    const pages = new NewcomerPages(page)
    await pages.skipPages()
    await pages.chooseRoleAndCountry(/^Carer/, 'UK/Ireland')
    await pages.createAccount()

    const firstCountry = page.getByText(/Afghanistan/)
    const closeButton = page.getByRole('dialog').getByRole('button', { name: 'Close' })
    for (const close of [() => closeButton.click(), () => page.mouse.click(180, 100)]) {
      await pages.button(/, \+44$/).click()
      await firstCountry.waitFor()
      await page.waitForFunction(
        () => document.querySelector('[role=dialog]')!.getBoundingClientRect().top < 200,
      )
      // A sheet that still rises takes no press beside it.
      await readMessage(page)
      await close()
      await firstCountry.waitFor({ state: 'detached' })
    }
    await pages.button(/, \+44$/).click()
    for (const name of ['uk ', '44', 'england']) {
      await pages.field('Search').fill(name)
      await firstCountry.waitFor({ state: 'detached' })
      await page.getByRole('radio', { name: /United Kingdom/ }).waitFor()
    }
    await pages.field('Search').fill('usa')
    await page.getByRole('radio').click()
    await pages.button(/, \+1$/).waitFor()
  },
  { isNewcomer: true },
)
