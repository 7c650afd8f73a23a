import type { Locator, Page } from 'playwright-core'

/** The controls that the wizard and the medication form share. */
export class Fields {
  constructor(protected readonly page: Page) {}

  button = (name: string | RegExp) => this.page.getByRole('button', { name, exact: true })
  press = (name: string | RegExp) => this.button(name).click()
  shows = (text: string | RegExp) => this.page.getByText(text, { exact: true }).first().waitFor()
  type = (label: string | RegExp, text: string) =>
    this.page.getByRole('textbox', { name: label, exact: true }).fill(text)

  /** A field that opens a picker is named by its label and what it shows. */
  private field = (label: string) => this.page.getByRole('button', { name: `${label}, ` })
  private sheet = () => this.page.getByRole('dialog')

  async choose(label: string, choice: string) {
    await this.field(label).click()
    await this.sheet().getByRole('radio', { name: choice, exact: true }).click()
    await this.sheet().waitFor({ state: 'detached' })
  }

  async turnWheel(label: string, choice: string) {
    await this.field(label).click()
    const wheel = this.sheet().getByRole('slider')
    await wheel.press('Home')
    const rows = await wheel.locator('[data-testid*="Item_"]').allTextContents()
    for (let row = 0; row < rows.indexOf(choice); row += 1) await wheel.press('ArrowDown')
    await this.press('Select')
    await this.sheet().waitFor({ state: 'detached' })
  }

  /** A day as "2026-06-17", a time as "08:00". */
  async pick(field: string | Locator, text: string) {
    await (typeof field === 'string' ? this.field(field) : field).click()
    await this.sheet().locator('input').fill(text)
    await this.sheet().getByRole('button', { name: 'Done' }).click()
    await this.sheet().waitFor({ state: 'detached' })
  }

  async tick(...days: string[]) {
    for (const name of days) await this.page.getByRole('checkbox', { name, exact: true }).click()
  }
}
