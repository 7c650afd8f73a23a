/*
 * Works the pickers, which open in a dialog, and the day checkboxes; a choice is done only once
 * its dialog has gone.
 */
import { Controls } from '@e2e/support/Controls'

/** The controls that the wizard and the medication form share. */
export class Fields extends Controls {
  private sheet = () => this.page.getByRole('dialog')

  async choose(label: string, choice: string) {
    await this.pickerField(label).click()
    await this.sheet().getByRole('radio', { name: choice, exact: true }).click()
    await this.sheet().waitFor({ state: 'detached' })
  }

  async turnWheel(label: string, choice: string) {
    await this.pickerField(label).click()
    const wheel = this.sheet().getByRole('slider')
    // Starting from the first row makes a row's index the number of steps down: the third choice,
    // at index 2, takes two.
    await wheel.press('Home')
    const rows = await wheel.locator('[data-testid*="Item_"]').allTextContents()
    for (let row = 0; row < rows.indexOf(choice); row += 1) await wheel.press('ArrowDown')
    await this.press('Select')
    await this.sheet().waitFor({ state: 'detached' })
  }

  async tick(...days: string[]) {
    for (const name of days) await this.page.getByRole('checkbox', { name, exact: true }).click()
  }
}
