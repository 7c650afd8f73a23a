import { journey } from '@e2e/support/journey'

journey(
  'an accordion opens by the keyboard, takes presses on its rows, and hides them again',
  async ({ page }) => {
    const header = (expanded: boolean) =>
      page.getByRole('button', { name: 'Three doses', expanded })
    const rows = page.getByTestId('bodyContainer')
    await header(false).press('Enter')
    await rows.getByRole('button', { name: 'Morning' }).click()
    await rows.getByRole('button', { name: 'Morning Done' }).waitFor()

    await header(true).click()
    await rows.getByRole('button', { name: 'Morning' }).waitFor({ state: 'hidden' })
  },
  { settings: { SHOWCASE: 'cards' } },
)
