import type { Page } from 'playwright-core'

import { DailyLog } from './DailyLog'

/** The symptoms of a day, and the steps by which one is logged. */
export class Symptoms {
  constructor(private readonly page: Page) {}

  async open() {
    await (await new DailyLog(this.page).open()).row('SYMPTOMS').click()
    return this
  }

  button = (name: string | RegExp) => this.page.getByRole('button', { name, exact: true })
  press = (name: string | RegExp) => this.button(name).click()
  search = (text: string) => this.page.getByRole('searchbox').fill(text)
  favourite = (name: string) => this.page.getByRole('checkbox', { name, exact: true })
  grade = (grade: number) => this.page.getByRole('radio', { name: `Grade ${grade}` })
  notes = () => this.page.getByLabel('Notes (optional)')

  /** From the list of the day to the details of a new log. */
  async begin(name: string, grade: number) {
    await this.press('Add symptom')
    await this.search(name)
    await this.press(name)
    await this.grade(grade).click()
    await this.press('Next')
  }

  async pick(field: 'SymptomDate' | 'SymptomTime', value: string) {
    const picker = this.page.getByTestId(`${field}DatePicker`)
    await this.page.getByTestId(`${field}Field`).click()
    await picker.fill(value)
    await this.page.getByTestId(`${field}PickerDoneButton`).click()
    await picker.waitFor({ state: 'detached' })
  }
}
