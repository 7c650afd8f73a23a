import { Controls } from '@e2e/support/Controls'
import { DailyLog } from './DailyLog'

/** The symptoms of a day, and the steps by which one is logged. */
export class Symptoms extends Controls {
  async open() {
    await (await new DailyLog(this.page).open()).row('SYMPTOMS').click()
    return this
  }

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

  protected override pickerField = (testId: string) => this.page.getByTestId(`${testId}Field`)
}
