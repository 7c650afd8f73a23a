import type { Page } from 'playwright-core'

/** The Manage Schedule tab, and the lists and forms that open over it. */
export class ManageSchedule {
  constructor(private readonly page: Page) {}

  static async open(page: Page) {
    await page.getByTestId('ScheduleTab').click()
    await page.getByTestId('manage-daily').click()
    return new ManageSchedule(page)
  }

  /** A row or a button, by a part of its text. */
  button = (name: string | RegExp) => this.page.getByRole('button', { name })
  press = (name: string | RegExp) => this.button(name).click()
  seeAll = (list: 'medications' | 'appointments') => this.page.getByTestId(`${list}SeeAll`).click()
  showDaily = () => this.page.getByTestId('schedule-daily').click()

  /** A day as "2026-06-20", or a time as "23:00". */
  async pick(field: string, value: string) {
    await this.page.getByTestId(`${field}Field`).click()
    await this.page.getByTestId(`${field}DatePicker`).fill(value)
    await this.press('Done')
    await this.sheetHasClosed(`${field}DatePicker`)
  }

  async chooseType(type: string) {
    await this.page.getByTestId('AppointmentTypeField').click()
    await this.page.getByRole('radio', { name: type }).click()
    await this.sheetHasClosed('bottomsheetHeader')
  }

  /** By their places in the list, from 0. */
  async chooseQuestions(...places: number[]) {
    await this.page.getByTestId('AppointmentQuestionsField').click()
    for (const place of places) await this.page.getByRole('checkbox').nth(place).click()
    await this.page.getByTestId('AppointmentQuestionsSelectButton').click()
    await this.sheetHasClosed('bottomsheetHeader')
  }

  private sheetHasClosed = (testId: string) =>
    this.page.getByTestId(testId).waitFor({ state: 'detached' })
}
