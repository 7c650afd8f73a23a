import type { Page } from 'playwright-core'

import { Controls } from '@e2e/support/Controls'

/** While the tabs and their pages slide in, a click would scroll the screen to what it presses. */
const hasFoundItsPlace = (page: Page, testId: string) =>
  page.waitForFunction((id) => {
    const found = document.querySelector(`[data-testid="${id}"]`)
    return found && found.getBoundingClientRect().right <= innerWidth
  }, testId)

/** The Manage Schedule tab, and the lists and forms that open over it. */
export class ManageSchedule extends Controls {
  static async open(page: Page) {
    await page.getByTestId('ScheduleTab').click()
    await hasFoundItsPlace(page, 'manage-daily')
    await page.getByTestId('manage-daily').click()
    await hasFoundItsPlace(page, 'medicationsSeeAll')
    return new ManageSchedule(page)
  }

  /** A row or a button, by a part of its text. */
  override button = (name: string | RegExp) => this.page.getByRole('button', { name })

  seeAll = (list: 'medications' | 'appointments') => this.page.getByTestId(`${list}SeeAll`).click()
  showDaily = () => this.page.getByTestId('schedule-daily').click()

  protected override pickerField = (testId: string) => this.page.getByTestId(`${testId}Field`)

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
