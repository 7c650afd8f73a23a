import type { Locator, Page } from 'playwright-core'

/** The controls that screens share. Page objects build on it. */
export class Controls {
  constructor(protected readonly page: Page) {}

  button = (name: string | RegExp) =>
    this.page.getByRole('button', { name, exact: true }).filter({ visible: true })
  press = (name: string | RegExp) => this.button(name).click()
  shows = (text: string | RegExp) => this.page.getByText(text, { exact: true }).first().waitFor()

  async type(label: string | RegExp, text: string) {
    const field = this.page.getByRole('textbox', { name: label, exact: true })
    // A modal that is still fading would keep the keyboard.
    await field.click()
    await field.fill(text)
  }

  /** A field that opens a picker is named by its label and what it shows. */
  protected pickerField = (label: string) => this.page.getByRole('button', { name: `${label}, ` })

  private picker = () => this.page.locator('input[type=date], input[type=time]')

  /** In the picker that is open: a day as "2026-06-17", a time as "08:00". */
  turnPicker = (text: string) => this.picker().fill(text)

  async closePicker() {
    const sheet = this.page.getByRole('dialog').filter({ has: this.picker() }).last()
    await sheet.getByRole('button', { name: 'Done' }).click()
    await sheet.waitFor({ state: 'detached' })
  }

  async pick(field: string | Locator, text: string) {
    await (typeof field === 'string' ? this.pickerField(field) : field).click()
    await this.turnPicker(text)
    await this.closePicker()
  }
}
