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

  /** Goes on, and waits for the question that is expected. */
  async nextTo(question: string) {
    await this.press('Next')
    await this.asks(question)
  }

  async backTo(question: string) {
    await this.page.getByTestId('BackButton').click()
    await this.asks(question)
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
