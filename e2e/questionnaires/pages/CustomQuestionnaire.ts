import { Controls } from '@e2e/support/Controls'

/** The three screens of a questionnaire that the backend defines. */
export class CustomQuestionnaire extends Controls {
  asks = (name: string) => this.page.getByRole('heading', { name }).waitFor()
  option = (name: string, checked?: boolean) =>
    this.page.getByRole('radio', { name, exact: true, checked })
  box = (name: string, checked?: boolean) =>
    this.page.getByRole('checkbox', { name, exact: true, checked })
  text = () => this.page.getByTestId('CustomQuestionnaireFreeText')

  async openFromSchedule(name: string) {
    await this.page.getByTestId('ScheduleTab').click()
    await this.page.getByTestId('scheduleContainer').getByRole('button', { name }).click()
  }

  /** Waits for a question that takes the last one's place, where a screen reader goes on. */
  private async leadsTo(name: string) {
    await this.page.getByRole('heading', { name }).and(this.page.locator(':focus')).waitFor()
  }

  async nextTo(question: string) {
    await this.press('Next')
    await this.leadsTo(question)
  }

  async backTo(question: string) {
    await this.page.getByTestId('BackButton').click()
    await this.leadsTo(question)
  }

  /** Opening the picker answers with the day that it opens on. */
  async acceptDate() {
    await this.page.getByTestId('DateQuestionField').click()
    await this.page.getByTestId('DateQuestionPickerDoneButton').click()
    await this.page.getByRole('dialog').waitFor({ state: 'detached' })
  }

  slideToTop = () => this.page.getByRole('slider').click({ position: { x: 65, y: 28 } })

  async saveForLater() {
    await this.press('Save and complete later')
    await this.press('Quit anyway')
  }
}
