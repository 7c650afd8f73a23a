import type { Locator, Page } from 'playwright-core'

/** The steps of a standard questionnaire, on its screen or in its modal. */
export class StandardQuestionnaire {
  constructor(private readonly frame: Page | Locator) {}

  static async openFromSchedule(page: Page, name: string) {
    await page.getByTestId('ScheduleTab').click()
    await page.getByTestId('scheduleContainer').getByRole('button', { name }).click()
    return new StandardQuestionnaire(page)
  }

  static inModal = (page: Page) => new StandardQuestionnaire(page.getByRole('dialog'))

  shows = (text: string | RegExp) => this.frame.getByText(text, { exact: true }).waitFor()
  /** The answers count from 1. */
  option = (value: number) => this.frame.getByRole('radio').nth(value - 1)

  async press(name: string) {
    // The header's arrow is named "Back" too.
    await this.frame.getByRole('button', { name, exact: true }).last().click()
  }

  async begin() {
    await this.press('Participate')
    await this.press('Start')
  }

  /** Answers the question whose counter reads so: "2/6". */
  async answer(counter: string, value: number) {
    const [number, total] = counter.split('/')
    await this.shows(counter)
    await this.option(value).click()
    await this.press(number === total ? 'Submit' : 'Next')
  }

  /** Touches the health scale, and gives the value that it then shows. */
  async touchScale() {
    await this.shows('_')
    await this.frame.getByRole('slider').click({ position: { x: 65, y: 100 } })
    return parseInt(await this.frame.getByText(/^\d+%$/).innerText())
  }
}
